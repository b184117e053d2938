import type { Litter } from '#/api/litters/Litter';
import { litterName } from '#/api/litters/litterName';
import { menuIcons } from '#/breeders/menu/menuIcons';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { useAppSelector } from '#/state/store';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { type LitterErrand, type LitterHost, litterMenuEntries } from './litterMenuEntries';

type LitterMenuProps = {
  /** Whose menu is open. */
  litter: Litter | null;
  host: LitterHost;
  onChoose: (errand: LitterErrand, litter: Litter) => void;
  onClose: () => void;
};

const icons: Partial<Record<LitterErrand, string>> = {
  'Add Kit': 'plus',
  'Undo Butcher': menuIcons.Butcher,
  Unarchive: menuIcons.Archive,
};

/** What can be done with one litter. */
export function LitterMenu({ litter, host, onChoose, onClose }: LitterMenuProps) {
  const permissions = useAppSelector((state) => state.hideView);
  const isButcheringAllowed = useButcheringAllowed();
  const entries = litter ? litterMenuEntries(litter, { host, permissions, isButcheringAllowed }) : [];
  return (
    <ActionMenuSheet
      backCloses={host !== 'breeder'}
      subject={litter && litterName(litter)}
      visible={litter !== null}
      rows={entries.map(({ errand, label }) => ({
        icon: icons[errand] ?? menuIcons[errand] ?? 'circle',
        label,
        onPress: () => litter && onChoose(errand, litter),
      }))}
      onClose={onClose}
    />
  );
}
