import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

type HtmlPageProps = {
  /** What a screen reader calls the page. */
  title: string;
  html: string;
  /** The page names scripts of its own. */
  runsScripts?: boolean;
  /** Takes the address of a link that was tapped. Without it links lead nowhere. */
  onLink?: (address: string) => void;
};

/** Shows a page that was built from text. It fills its space, and never leaves it. */
export function HtmlPage({ title, html, runsScripts = false, onLink }: HtmlPageProps) {
  return (
    <WebView
      accessibilityLabel={title}
      javaScriptEnabled={runsScripts}
      nestedScrollEnabled
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      source={{ html }}
      style={styles.page}
      thirdPartyCookiesEnabled={false}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url === 'about:blank') return true;
        onLink?.(url);
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
