import { StyleSheet, View } from 'react-native';

import { SwipeActionType } from '#/core/enums/recordActions';
import type { BreedChain } from '#/core/settings/BreedChain';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { palette } from '#/ui/core/palette';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { PromptDialog } from '#/ui/dialogs/PromptDialog';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { type ChainChangesProps, useChainChanges } from './useChainChanges';

type ChainTemplatesSheetProps = ChainChangesProps & { closeModal: () => void };

/** What a sheet holds to choose a chain of one kind, and to add, rename and delete them. */
export function ChainTemplatesSheet(props: ChainTemplatesSheetProps) {
  const { isLitter = false, isTreatment = false, onSelect, closeModal } = props;
  const { chains, chosen, choose, naming, deletion } = useChainChanges(props);
  const { draft } = naming;
  const isNew = draft?.chain === undefined;

  const actionsOf = (chain: BreedChain) => [
    { type: SwipeActionType.Edit, onPress: () => naming.open(chain) },
    // The server falls back on this one.
    chain.name !== 'Default' && { type: SwipeActionType.Delete, onPress: () => deletion.ask(chain) },
  ];

  return (
    <PickerPanel
      as="sheet"
      frame={(chain, row) => (
        <SwipeRow key={chain.id} rightActions={actionsOf(chain)}>
          <View style={styles.row}>{row}</View>
        </SwipeRow>
      )}
      header={
        <SheetHeader
          left={{ text: 'Cancel', onPress: closeModal }}
          right={{
            text: 'Save',
            onPress: () => {
              if (chosen) onSelect(chosen);
              closeModal();
            },
          }}
          title={isLitter ? 'Litter Chain' : isTreatment ? 'Treatment Chain' : 'Breeder Chain'}
        />
      }
      isChosen={({ id }) => id === chosen?.id}
      label={({ name }) => name}
      rows={chains}
      search={false}
      onPick={choose}
    >
      <QuickActionButton onPress={() => naming.open()} />
      <PromptDialog
        error={draft?.name?.trim() === '' ? 'You must specify Name.' : undefined}
        isSaving={naming.isSaving}
        label="Name"
        saveTitle={isNew ? 'Save' : 'Update'}
        savingTitle={isNew ? 'Saving...' : 'Updating...'}
        title={isNew ? 'New Templates' : 'Edit Templates'}
        value={draft?.name ?? ''}
        visible={draft !== null}
        onCancel={naming.close}
        onChangeText={naming.change}
        onSave={naming.save}
      />
      <DeleteConfirmationModal
        {...deletion.deletion}
        highlightMessage={deletion.target?.name}
        message="delete breed templates"
      />
    </PickerPanel>
  );
}

const styles = StyleSheet.create({
  // As high as the actions behind it, and swiped aside it leaves them all in view.
  row: {
    justifyContent: 'center',
    minHeight: 64,
    marginRight: 6,
    backgroundColor: palette.white,
  },
});
