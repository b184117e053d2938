import { StyleSheet, View } from 'react-native';

import type { Id } from '#/api/records';
import { canShowPdf, PdfPage } from '#/platform/PdfPage';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { useCertificate } from './useCertificate';

type BirthCertificateProps = {
  /** Of a breeder, or of a kit. */
  id: Id;
  isKit?: boolean;
  title?: string;
};

/** The birth certificate of a rabbit, to look at and to keep. */
export function BirthCertificate({ id, isKit = false, title = '' }: BirthCertificateProps) {
  const { file, isLoading, isSaving, open, download, reload } = useCertificate(id, isKit);
  if (isLoading) return <ProgressIndicator />;
  if (!file) return <LoadFailure what="The certificate" onRetry={reload} />;
  return (
    <View style={styles.page}>
      <RadiusButton
        fontSize={15}
        isProgress={isSaving}
        progressText="Downloading..."
        radius={7}
        style={styles.download}
        title="Download PDF"
        onPress={() => void download()}
      />
      {canShowPdf ? (
        <PdfPage title={`${title} Birth Certificate`.trim()} uri={file.uri} />
      ) : (
        <NoRecordsView showInfo={false} title="The certificate is ready">
          <RadiusButton fontSize={16} radius={7} style={styles.button} title="Open" onPress={open} />
        </NoRecordsView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  download: { alignSelf: 'flex-end', width: 150, margin: 10 },
  button: { alignSelf: 'center', width: 140, marginTop: 18 },
});
