import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

type HtmlPageProps = {
  /** What a screen reader calls the page. */
  title: string;
  html: string;
  /** Whether the page's own scripts may run. */
  runsScripts?: boolean;
  /** Takes the address of a link that was tapped. Without it links lead nowhere. */
  onLink?: (address: string) => void;
};

/** Shows a page made from HTML text. It fills its space, and never follows a link itself. */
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
