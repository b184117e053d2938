type PdfPageProps = { title: string; uri: string };

export const canShowPdf = navigator.pdfViewerEnabled;

export function PdfPage({ title, uri }: PdfPageProps) {
  return <iframe src={`${uri}#navpanes=0`} style={{ flex: 1, border: 0 }} title={title} />;
}
