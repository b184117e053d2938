import { DialogButtons } from './DialogButtons';
import { type FooterButton, footerLooks, type FooterVariant } from './footerLooks';

type DialogFooterProps = { buttons: FooterButton[]; variant?: FooterVariant };

/** The one to three buttons of a dialog. A press doesn't close the dialog by itself. */
export function DialogFooter({ buttons, variant }: DialogFooterProps) {
  const looks = footerLooks(buttons, variant);
  return (
    <DialogButtons
      activeOpacity={0.3}
      buttons={buttons.slice(0, looks.length).map((button, index) => ({ ...button, ...looks[index] }))}
      height={48}
    />
  );
}
