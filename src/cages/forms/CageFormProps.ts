import type { Cage } from '#/api/cages/Cage';

/** What a sheet gives to the form that it holds. */
export type CageFormProps = {
  cage: Cage;
  afterSave: () => void;
  closeModal: () => void;
};
