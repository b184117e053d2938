import { DialogFooter } from './DialogFooter';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';
import type { FooterButton } from './footerLooks';

type ActionConfirmationPopModalProps = Omit<
  DialogFrameProps,
  'header' | 'footer' | 'backgroundColor' | 'containerStyle'
> & {
  hideHeader?: boolean;
  footerButtons: [FooterButton, ...FooterButton[]];
};

/** A dialog whose title is the question itself and may run over several lines. */
export function ActionConfirmationPopModal({
  hideHeader = false,
  footerButtons,
  ...frame
}: ActionConfirmationPopModalProps) {
  return (
    <DialogFrame
      {...frame}
      footer={<DialogFooter buttons={footerButtons} variant="question" />}
      header={hideHeader ? 'none' : 'growing'}
    />
  );
}
