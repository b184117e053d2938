import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type NotesNewProps = {
  /** Whose notes are shown: one of the two. */
  breeder?: Breeder;
  litter?: Litter;
  /** A sheet of its own, with its own header, whose close button calls `onCloseModal`. */
  isFromMenu?: boolean;
  onCloseModal?: () => void;
  afterSave?: () => unknown;
};

/** Not built yet. */
export function NotesNew(_props: NotesNewProps) {
  return <PlainPart title="NotesNew" />;
}
