import { BusyOverlay } from '#/ui/forms/BusyOverlay';

export function UploadingOverlay({ visible }: { visible: boolean }) {
  return <BusyOverlay text="Uploading..." visible={visible} />;
}
