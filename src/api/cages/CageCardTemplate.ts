import type { Breeder } from '#/api/breeders/Breeder';
import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';

/** Which record field stands where on the card. */
export type CageCardFields = {
  /** The slots "1" to "17", each with a field key. Only filled slots are there. */
  [slot: string]: string | undefined;
  table?: 'yes' | 'no';
  litter_table_1?: string;
  litter_table_2?: string;
  litter_table_3?: string;
};

export type CageCardTemplate = {
  /** 0 until the server holds the template. */
  id: number;
  name: string;
  type: 'breeder' | 'litter';
  size: '2_3_business' | '3_5_index' | '4_7_large';
  orientation: 'vertical' | 'horizontal';
  /** "1" for a card with a punched hole. */
  hole: '0' | '1';
  fields?: CageCardFields;
};

export type CageCardTemplatePage = { templates: CageCardTemplate[]; totalPages: number };

type FieldKeys = { main: string[]; table: string[] };

/** The record fields that a card can show, by the template's type. */
export type CageCardFieldList = { breeder: FieldKeys; litter: FieldKeys };

/** The records that fill the preview of a template. */
export type CageCardSampleRecords = {
  breeder?: Breeder | null;
  litter?: (Litter & { rabbit_kits?: Kit[] }) | null;
};

/** A litter as it is offered for printing, with its parents apart. */
export type CardLitter = Litter & { father?: Breeder[]; mother?: Breeder[] };
