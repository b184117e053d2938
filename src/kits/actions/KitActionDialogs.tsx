/*
 * Shows whichever dialog belongs to the current step of one kit, with step.at deciding which is
 * visible. Choosing an entry in the menu or agreeing to a question moves the step on, and that
 * hides one dialog and shows the next. The forms hand their results back through actions, and a
 * step of null hides everything.
 */
import { BirthCertificate } from '#/kits/certificate/BirthCertificate';
import { DeathReasonPicker } from '#/kits/deaths/DeathReasonPicker';
import { KitSell } from '#/kits/sale/KitSell';
import { ButcherLitterModal } from '#/litters/butcher/ButcherLitterModal';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import { FosterForm } from './FosterForm';
import { KitMenu } from './KitMenu';
import { KitQuestions } from './KitQuestions';
import type { KitActions } from './useKitActions';

/** The menu of a kit, and all that its entries ask on their way. */
export function KitActionDialogs({ actions }: { actions: KitActions }) {
  // While step is null, name is an empty string. That is why the certificate's title is trimmed: "
  // Birth Certificate" becomes "Birth Certificate".
  const { step, name } = actions;
  // The sheets and their forms close through this function, while the menu and the questions call
  // actions.close directly.
  const close = useOwnClose(step !== null, actions.close);
  // Shared by the four form sheets, so that a press on the backdrop doesn't discard what was
  // entered. The certificate holds no input and goes without it.
  const sheet = { backdropCloses: false, onClose: close };
  // The content of each sheet is guarded by step and not by step.at, because it reads step.kit and
  // step.litter. Any step therefore gives every sheet its child, and visible alone tells them
  // apart.
  return (
    <>
      <KitMenu actions={actions} />
      <KitQuestions actions={actions} />
      <BottomSheet {...sheet} height={0.8} visible={step?.at === 'Sell'}>
        {step && <KitSell afterSave={actions.sell} closeModal={close} kits={step.kit} />}
      </BottomSheet>
      <BottomSheet {...sheet} height={0.85} visible={step?.at === 'Cause of Death'}>
        {step && (
          <DeathReasonPicker
            isFromKits
            KitId={step.kit.id}
            afterSave={actions.die}
            closeModal={close}
            subject={name}
          />
        )}
      </BottomSheet>
      <BottomSheet {...sheet} height={0.9} visible={step?.at === 'Butcher'}>
        {step && (
          <ButcherLitterModal
            afterSave={actions.reload}
            closeModal={close}
            litter={step.litter}
            selectedKit={step.kit}
          />
        )}
      </BottomSheet>
      <BottomSheet {...sheet} height={0.55} visible={step?.at === 'Foster'}>
        {step && (
          <FosterForm
            afterSave={actions.afterMove}
            choice={actions.foster}
            closeModal={close}
            home={step.litter}
            kit={step.kit}
            onChoose={actions.setFoster}
          />
        )}
      </BottomSheet>
      <BottomSheet
        height={0.9}
        right={{ text: 'Close', icon: 'times', onPress: close }}
        title={`${name} Birth Certificate`.trim()}
        visible={step?.at === 'Birth Certificate'}
        onClose={close}
      >
        {step && <BirthCertificate isKit id={step.kit.id} title={name} />}
      </BottomSheet>
      <BusyOverlay text="Processing..." visible={step?.at === 'Undo Cull'} />
    </>
  );
}
