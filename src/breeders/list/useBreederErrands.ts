import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreederMenuEntry } from '#/breeders/menu/breederMenu';
import type { BreederAction } from '#/breeders/status/BreederAction';
import type { Pairing } from '#/breeding/schedule/ScheduleBreedSheet';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type Errands = {
  navigation: AppNavigation;
  /** Follows a form about the breeder. */
  afterSave: () => void;
  /** Follows what leaves breeders in their list: a note, a breeding. */
  reload?: () => void;
  changeStatus: (action: BreederAction, breeder: Breeder) => void;
};

/** What the entries of a breeder's menu lead to. */
export function useBreederErrands({ navigation, afterSave, reload = afterSave, changeStatus }: Errands) {
  const [weighed, setWeighed] = useState<Breeder | null>(null);
  const [butchered, setButchered] = useState<Breeder | null>(null);
  const [bred, setBred] = useState<Pairing | null>(null);
  const [noted, setNoted] = useState<Breeder | null>(null);

  const forms: Record<string, (breeder: Breeder) => void> = {
    Edit: (breeder) => navigation.navigate('CreateBreeder', { breeder, afterSave }),
    Breed: (breeder) => setBred(breeder.sex ? { [breeder.sex]: breeder } : {}),
    Birth: () => navigation.navigate('BreederReportBirthNew'),
    'Cage Card': (breeder) =>
      navigation.navigate('PrintCageCard', { selctedBreeder: breeder, taskType: 'breeder' }),
    Pedigree: (breeder) =>
      navigation.navigate('NewPedigree', {
        id: breeder.id,
        breederProfile: breeder,
        token: breeder.token ?? undefined,
        title: breeder.name,
        afterSave,
      }),
    Weight: setWeighed,
    Butcher: setButchered,
    Notes: setNoted,
  };

  return {
    run({ entry, action }: BreederMenuEntry, breeder: Breeder) {
      if (action) changeStatus(action, breeder);
      else forms[entry]?.(breeder);
    },
    /** Gives all does among them to one buck. */
    breedAll(breeders: Breeder[]) {
      const doeArray = breeders.filter(({ sex }) => sex === 'doe');
      if (doeArray.length > 0) setBred({ doeArray });
    },
    /** For `ScheduleBreedSheet`. */
    breeding: { pairing: bred, afterSave: reload, closeModal: () => setBred(null) },
    /** For `BreederWeightSheet`. */
    weights: { breeder: weighed, afterSave, closeModal: () => setWeighed(null) },
    /** For `NotesSheet`. */
    notes: { breeder: noted, afterSave: reload, closeModal: () => setNoted(null) },
    /** For the sheet with `ButcherBreederForm`. */
    butchering: { breeder: butchered, afterSave, closeModal: () => setButchered(null) },
  };
}
