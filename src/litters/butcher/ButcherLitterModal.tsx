import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { LitterSubject } from '#/litters/pickers/LitterSubject';
import { LitterButchering } from './LitterButchering';

export type ButcherLitterModalProps = {
  /** A sheet holds it, unless it is a whole screen. */
  as?: 'screen' | 'sheet';
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** Only this kit of the litter is offered. */
  selectedKit?: Kit;
  title?: string;
  afterSave?: () => unknown;
  closeModal: () => void;
};

const nameOf = ({ given_id }: Litter) => `Litter : ${given_id}`;

/** Records that kits of a litter were butchered. */
export function ButcherLitterModal({ litter, ...form }: ButcherLitterModalProps) {
  return (
    <LitterSubject litter={litter} nameOf={nameOf}>
      {(picked, field) => <LitterButchering {...form} litter={picked} subject={field} />}
    </LitterSubject>
  );
}
