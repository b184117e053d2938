import { PromptDialog } from '#/ui/dialogs/PromptDialog';
import type { PedigreeSharing } from './usePedigreeSharing';

/** Asks where the pedigree is to be sent. */
export function PedigreeSharingDialogs({ sharing }: { sharing: PedigreeSharing }) {
  return (
    <PromptDialog
      {...sharing.emailDialog}
      allowsBlank
      autoCapitalize="none"
      keyboardType="email-address"
      label="Email Address"
      saveTitle="Submit"
      savingTitle="Sending..."
      title="Send Pedigree via Email"
    />
  );
}
