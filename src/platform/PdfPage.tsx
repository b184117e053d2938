import { StyleSheet, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

type PdfPageProps = {
  /** What a screen reader calls the page. */
  title: string;
  /** A PDF that lies on the device. */
  uri: string;
};

export const canShowPdf = true;

/** Shows a PDF, to be read and enlarged. It fills its space. */
export function PdfPage({ title, uri }: PdfPageProps) {
  return (
    <View accessibilityLabel={title} style={styles.page}>
      <PdfRendererView source={uri} style={styles.page} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
