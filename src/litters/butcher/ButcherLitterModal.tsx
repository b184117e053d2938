import type { Litter } from '#/api/litters/Litter';
import { LitterSubject } from '#/litters/pickers/LitterSubject';
import { LitterButchering, type LitterButcheringProps } from './LitterButchering';

type ButcherLitterModalProps = Omit<LitterButcheringProps, 'litter' | 'subject'> & {
  /** Without a litter the user picks one. */
  litter?: Litter;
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
