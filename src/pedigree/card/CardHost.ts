import { createContext, type RefObject, useContext } from 'react';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import type { CardLook } from './cardLook';

/** What the cards of a tree ask of its screen. */
export type CardActions = {
  /** Opens the entry's form, where it may be changed. */
  viewPedigree: (entry: PedigreeEntry) => void;
  openMenu: (entry: PedigreeEntry) => void;
  pressSubject: () => void;
  openSubjectMenu: () => void;
  changeEntry: (entry: PedigreeEntry) => void;
  getPedigrees: () => void;
};

type CardHostValue = {
  look: CardLook;
  /** The device is held upright. */
  isUpright: boolean;
  isTab: boolean;
  /** The first card is a breeder of the rabbitry, with all that can be done with one. */
  hasSubjectMenu: boolean;
  /** The server knows the entries: they can have notes, and a menu. */
  isStored: boolean;
  /** Held apart from what is drawn: a screen that opens a sheet must not draw 255 cards again. */
  actions: RefObject<CardActions>;
};

export const CardHost = createContext<CardHostValue | null>(null);

export function useCardHost(): CardHostValue {
  const host = useContext(CardHost);
  if (!host) throw new Error('A pedigree card needs a CardHost around it.');
  return host;
}
