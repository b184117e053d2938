/*
 * Turns the kit of the current step into a sheet of menu rows. The entries and their order come
 * from kitMenuEntries, fed with the user's permissions and the butchering setting, and a press
 * goes back to choose, which opens the next dialog or another screen.
 */
import { menuIcons } from '#/breeders/menu/menuIcons';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { useAppSelector } from '#/state/store';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { kitMenuEntries, type KitEntry } from './kitMenuEntries';
import type { KitActions } from './useKitActions';

/**
 * Icons for labels that need their own; they win over menuIcons. An undo entry borrows the icon of
 * the action it reverses, and a label found in neither table gets a circle.
 */
const icons: Partial<Record<KitEntry, string>> = {
  'Undo Sold': 'undo',
  Breeder: 'venus-mars',
  'View as Breeder': 'eye',
  'View Birth Litter': 'birthday-cake',
  'View Foster Litter': 'copy',
  'Undo Cull': menuIcons.Cull,
  Foster: 'copy',
  'Undo Butcher': menuIcons.Butcher,
  UnArchive: menuIcons.Archive,
  'Birth Certificate': 'certificate',
};

/** What can be done with one kit. */
export function KitMenu({ actions }: { actions: KitActions }) {
  const { step, host, name, choose, close } = actions;
  const permissions = useAppSelector((state) => state.hideView);
  const isButcheringAllowed = useButcheringAllowed();
  // Step outlives the menu itself, so the rows are still computed while a later dialog is open,
  // and are empty once step is null.
  const entries = step
    ? kitMenuEntries(step.kit, { host, isFosteredAway: step.isAway, permissions, isButcheringAllowed })
    : [];
  return (
    <ActionMenuSheet
      subject={name}
      visible={step?.at === 'Menu'}
      rows={entries.map((entry) => ({
        icon: icons[entry] ?? menuIcons[entry] ?? 'circle',
        label: entry,
        onPress: () => choose(entry),
      }))}
      onClose={close}
    />
  );
}
