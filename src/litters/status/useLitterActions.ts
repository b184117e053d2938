import { useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { LitterErrand, LitterHost } from './litterMenuEntries';
import { isLitterAction, type LitterAction, useLitterStatus } from './useLitterStatus';

/** The forms of a litter that open over its screen. */
export type LitterForm = Extract<LitterErrand, 'Edit' | 'Weight' | 'Sell' | 'Butcher' | 'Notes'>;

type Options = {
  host: LitterHost;
  navigation: AppNavigation;
  /** Gets the litter as it was sent. */
  onEdited: (litter: Litter) => void;
  /** Its notes were changed, or kits weighed, sold or butchered. */
  afterSave: () => unknown;
  onStatusChanged: (action: LitterAction, litter: Litter) => void;
  /** Only a profile offers it. */
  onAddKit?: () => void;
};

/** Everything that a litter's menu leads to. `LitterActionSheets` draws it. */
export function useLitterActions({ host, navigation, onStatusChanged, onAddKit, ...saved }: Options) {
  const [menuOf, setMenuOf] = useState<Litter | null>(null);
  const [form, setForm] = useState<{ name: LitterForm; litter: Litter } | null>(null);
  const status = useLitterStatus(host, onStatusChanged);

  /** Does what an entry of the menu, or a button of its own, stands for. */
  function run(errand: LitterErrand, litter: Litter) {
    if (isLitterAction(errand)) status.ask(errand, litter);
    else if (errand === 'Add Kit') onAddKit?.();
    else if (errand === 'Cage Card')
      navigation.navigate('PrintCageCard2', { selectedLitter: litter, taskType: 'litter' });
    else setForm({ name: errand, litter });
  }

  return {
    openMenu: (litter: Litter) => setMenuOf(litter),
    run,
    menu: { litter: menuOf, host, onChoose: run, onClose: () => setMenuOf(null) },
    form: { ...saved, open: form, closeModal: () => setForm(null) },
    status,
  };
}
