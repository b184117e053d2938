import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { litterName } from '#/api/litters/litterName';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { BreederNotes } from './BreederNotes';
import { LitterNotes } from './LitterNotes';

export type NotesNewProps = {
  /** Whose notes are shown: one of the two. */
  breeder?: Pick<Breeder, 'id'> & Partial<Pick<Breeder, 'name'>>;
  litter?: Litter;
  /** A sheet of its own, with its own header, whose close button calls `onCloseModal`. */
  isFromMenu?: boolean;
  onCloseModal?: () => void;
  afterSave?: () => unknown;
};

/** What the user has written down about a breeder or a litter. */
export function NotesNew({ breeder, litter, isFromMenu = false, onCloseModal, afterSave }: NotesNewProps) {
  return (
    <View style={styles.space}>
      {isFromMenu && (
        <SheetHeader
          right={{ text: 'Cancel', onPress: () => onCloseModal?.() }}
          subject={breeder?.name ?? (litter && litterName(litter))}
          title="Notes"
        />
      )}
      {breeder ? (
        <BreederNotes afterSave={afterSave} id={breeder.id} />
      ) : (
        litter && <LitterNotes afterSave={afterSave} litter={litter} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });
