import { BusyOverlay } from '#/ui/forms/BusyOverlay';

/** Covers the screen while photos or files go out. */
export function UploadingOverlay({ visible }: { visible: boolean }) {
  return <BusyOverlay text="Uploading..." visible={visible} />;
}
