import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { isAndroid } from './device';

type PdfPageProps = {
  /** What a screen reader calls the page. */
  title: string;
  /** A PDF of the app's own folder. */
  uri: string;
};

/** Android's web view can't draw a PDF; there it is another app's business. */
export const canShowPdf = !isAndroid;

/** Shows a PDF that lies on the device. It fills its space. */
export function PdfPage({ title, uri }: PdfPageProps) {
  return (
    <WebView accessibilityLabel={title} originWhitelist={['file://*']} source={{ uri }} style={styles.page} />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
