/*
 * Gives one name to several cages in a single request. The owner holds both the chosen cages and
 * the typed text, while this form only sends them and reports the outcome. On success the owner
 * reloads first, then the message appears and the sheet closes; on refusal the sheet stays open
 * with the text intact.
 */
import { CageCardService } from '#/api/cages/CageCardService';
import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { useSave } from '#/core/hooks/useSave';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { countMarked } from '#/ui/lists/countMarked';

type NameCagesFormProps = {
  cages: Id[];
  /**
   * Kept by the owner, so the text outlives this form: in the cages tab, the next opening starts
   * with the name typed last.
   */
  name: string;
  onChangeName: (name: string) => void;
  afterSave: () => void;
  closeModal: () => void;
};

/** What a sheet holds to give several cages one name. */
export function NameCagesForm({ cages, name, onChangeName, afterSave, closeModal }: NameCagesFormProps) {
  const { save, isSaving } = useSave<void, Outcome>({
    request: () => CageCardService.setCage({ cages, name }),
    // A request that succeeds without a truthy `status` is treated as refused and shows the text
    // below.
    isAccepted: (data) => Boolean(data?.status),
    refusal:
      'There was a problem saving your Cage. Please try again or contact Support if you continue to see this error.',
    after() {
      afterSave();
      AppAlert.show('Success', 'Cage save successfully');
      closeModal();
    },
  });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, onPress: () => void save() }}
      subject={countMarked(cages.length, 'cage')}
      title="Edit Multiple Cage"
      onClose={closeModal}
    >
      <AppTextInput
        infoview
        helperText={HelperText.Name}
        label="Name"
        value={name}
        onChangeText={onChangeName}
      />
    </FormFrame>
  );
}
