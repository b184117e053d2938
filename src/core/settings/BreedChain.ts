/** One task of a chain, due `days` after the chain's start. */
export type BreedChainItem = {
  /** "new_" and a timestamp, until the server has given the item an id. */
  id: number | string;
  name: string;
  days: number | string;
  icon: string;
};

/** The treatment that the tasks of a treatment chain administer. */
export type TreatmentChainData = {
  name: string;
  schedule_value: string;
  schedule_type: string;
  medication: string;
  type: string;
  withdrawal_value: string;
  withdrawal_type: string;
  method: string;
  dosage_value: string;
  dosage_type: string;
  weight_value: string;
  weight_type: string;
};

/** A template of tasks: for a breeding, a new litter or a course of treatment. */
export type BreedChain = {
  id: number;
  name: string;
  items: BreedChainItem[];
  /** Only on treatment chains. */
  data?: TreatmentChainData | null;
};

/** The chains as they are sent when an account is saved: by the chain's id, then by the item's. */
export type BreedChainMap = Record<
  string,
  { days: Record<string, string>; icon: Record<string, string>; name: Record<string, string> }
>;
