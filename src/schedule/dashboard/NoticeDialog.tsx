import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { openAddress } from '#/core/openAddress';
import { pagePolicy } from '#/core/pagePolicy';
import { HtmlPage } from '#/platform/HtmlPage';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { DialogFooter } from '#/ui/dialogs/DialogFooter';
import { DialogFrame } from '#/ui/dialogs/DialogFrame';
import type { FooterButton } from '#/ui/dialogs/footerLooks';

type NoticeDialogProps = {
  visible: boolean;
  title: string;
  /** A piece of a page. */
  html: string;
  buttons: FooterButton[];
  isBusy?: boolean;
  onClose: () => void;
};

/** Something that our team wants the user to read. */
export function NoticeDialog({ visible, title, html, buttons, isBusy = false, onClose }: NoticeDialogProps) {
  const { height } = useWindowDimensions();
  return (
    <DialogFrame
      footer={
        isBusy ? <ProgressIndicator size="small" style={styles.busy} /> : <DialogFooter buttons={buttons} />
      }
      header="growing"
      title={title}
      visible={visible}
      onRequestClose={onClose}
    >
      <View style={[styles.page, { height: Math.min(height * 0.4, 240) }]}>
        <HtmlPage html={noticePage(html)} title={title} onLink={(address) => void openAddress(address)} />
      </View>
    </DialogFrame>
  );
}

/**
 * It brings texts and pictures; nothing in it runs. A page of its own could also lead on by itself: on phones that looks
 * like a tap on a link.
 */
const noticePage = (html: string) => `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta http-equiv="Content-Security-Policy" content="${pagePolicy()}">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      body { width: 98%; margin: 0 auto; font: 16px/1.5 system-ui, sans-serif; color: #242424; }
      li { margin: 10px 0; }
      span, a { font-size: 15px; }
      img { max-width: 100%; }
    </style>
  </head>
  <body>${html.replace(/<meta/gi, '<no-meta')}</body>
</html>`;

const styles = StyleSheet.create({
  page: { padding: 16 },
  busy: { flexGrow: 0, flexBasis: 48 },
});
