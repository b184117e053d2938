import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { showActiveLitters } from '#/core/showActiveLitters';
import { kitName } from '#/kits/kitName';
import { lookAgain } from '#/kits/lookAgain';
import { withLitter } from '#/kits/withLitter';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { changeKit } from './changeKit';
import { kitHosts, type KitHost } from './kitHosts';
import type { KitChange, KitEntry } from './kitMenuEntries';
import { kitRoutes } from './kitRoutes';
import { sellKit } from './kitSale';

type KitActionsOptions = {
  host: KitHost;
  navigation: AppNavigation;
  /** The litter whose kits are listed. In the other lists each kit brings its own. */
  litter?: Litter;
  /** Asks for the kits again. */
  reload: () => unknown;
  /** Asks for the kits and for the litter again, after a death or an edit. Without it, the litter lists are told. */
  updateLitter?: () => unknown;
};

/** A kit with its open menu, or on the way that the menu has opened. */
type Step = {
  at: 'Menu' | 'Cause of Death' | KitEntry;
  kit: Kit;
  litter: Litter;
  /** Born in the litter whose kits are listed, it lives in another one. */
  isAway: boolean;
  isSaving?: boolean;
};

/** Where a kit is to go. */
export type FosterChoice = { litter?: Litter; includesArchived: boolean };

/**
 * Everything that can be done with a kit of a list, from its menu to the server's answer. The list calls `openMenu` and
 * draws `<KitActionDialogs actions={actions} />` once.
 */
export function useKitActions({ host, navigation, litter, reload, ...options }: KitActionsOptions) {
  const [step, setStep] = useState<Step | null>(null);
  const [foster, setFoster] = useState<FosterChoice>({ includesArchived: false });

  function updateLitter() {
    if (options.updateLitter) return options.updateLitter();
    reload();
    AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
  }

  async function change(name: KitChange, now: Step) {
    const saving = { ...now, isSaving: true };
    // While the cause of death was saved, the user may have opened the menu of another kit.
    setStep((latest) => (latest?.kit === now.kit ? saving : latest));
    const isChanged = await changeKit(name, now.kit, now.litter);
    // Another menu may have been opened since. The form of a death stays until the server has all of it.
    const next = isChanged || now.at !== 'Cause of Death' ? null : now;
    setStep((latest) => (latest === saving ? next : latest));
    if (isChanged) (name === 'Died' ? updateLitter : reload)();
    else void lookAgain();
    return isChanged;
  }

  function choose(entry: KitEntry, now: Step) {
    const route = kitRoutes({ host, navigation, reload, updateLitter })[entry];
    if (route) return route(now.kit, now.litter);
    if (entry === 'Foster' && host === 'litter') setFoster({ ...foster, litter: undefined });
    const next = { ...now, at: entry };
    if (entry === 'Undo Cull') void change(entry, next);
    else setStep(next);
  }

  /** The kit has left its litter. */
  function afterMove() {
    reload();
    showActiveLitters();
  }

  return {
    host,
    step,
    name: step ? nameIn(host, step) : '',
    foster,
    setFoster,

    /** Opens the menu of a kit. One that lives in a foster litter now only leads there. */
    openMenu(kit: Kit, isAway = false) {
      const home = litter ?? kit.litter;
      if (!home?.id) return AppAlert.show('Failed', kitHosts[host].noLitter);
      setStep({ at: 'Menu', kit, litter: home, isAway });
    },
    /** What a press on the kit itself does. */
    openLitter({ litter: home }: Kit) {
      if (home) navigation.navigate('LitterProfile', { litterId: home.id, litterDetail: home });
      else AppAlert.show('Failed', 'There is no litter associated with this kit.');
    },
    choose: (entry: KitEntry) => step && choose(entry, step),
    close: () => setStep(null),

    /** The user agrees. The question's extra button deletes in place of archiving, or the other way round. */
    confirm(name: KitChange) {
      if (!step) return;
      // A death needs its cause first.
      if (name === 'Died' && step.at === 'Died') setStep({ ...step, at: 'Cause of Death' });
      else void change(name, step);
    },
    /** The cause of death is saved. Gives false when the death itself isn't. */
    die: () => step && change('Died', step),
    async sell(email: string | undefined, price: string) {
      const isSold = step !== null && (await sellKit(step.kit, { email, price }, host));
      if (isSold) afterMove();
      else void lookAgain();
      return isSold;
    },
    afterMove,
    reload,
  };
}

/** A litter's list holds kits of other litters only if they were fostered. */
const nameIn = (host: KitHost, { kit }: Step) =>
  kit.name || (host === 'litter' && !kit.foster) ? kitName(kit) : withLitter(kitName(kit), kit);

export type KitActions = ReturnType<typeof useKitActions>;
