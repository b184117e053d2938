import { DialogFooter } from './DialogFooter';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';
import type { FooterButton } from './footerLooks';

type CustomPopModalProps = Omit<DialogFrameProps, 'header' | 'footer'> & {
  hideHeader?: boolean;
  footerButtons?: FooterButton[] | null;
};

/** The general dialog: a title, whatever its owner puts below it, and up to three buttons. */
export function CustomPopModal({ hideHeader = false, footerButtons, ...frame }: CustomPopModalProps) {
  return (
    <DialogFrame
      {...frame}
      footer={footerButtons?.length ? <DialogFooter buttons={footerButtons} /> : null}
      header={hideHeader ? 'none' : 'fixed'}
    />
  );
}
