import type { Breeder } from '#/api/breeders/Breeder';
import { breederMenu, type BreederMenuEntry, type MenuHost } from '#/breeders/menu/breederMenu';
import { menuIcons } from '#/breeders/menu/menuIcons';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { useAppSelector } from '#/state/store';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';

type CardMenuProps = {
  /** Whose menu is open. */
  breeder: Breeder | null;
  host?: MenuHost;
  onChoose: (entry: BreederMenuEntry, breeder: Breeder) => void;
  onClose: () => void;
};

/** What can be done with one breeder. */
export function CardMenu({ breeder, host = 'list', onChoose, onClose }: CardMenuProps) {
  const permissions = useAppSelector((state) => state.hideView);
  const isButcheringAllowed = useButcheringAllowed();
  const entries = breeder ? breederMenu(breeder, { host, permissions, isButcheringAllowed }) : [];
  return (
    <ActionMenuSheet
      backCloses={host === 'profile'}
      backdropCloses={host !== 'pedigree'}
      subject={breeder?.name}
      visible={breeder !== null}
      rows={entries.map((entry) => ({
        icon: menuIcons[entry.entry] ?? 'circle',
        label: entry.label,
        onPress: () => breeder && onChoose(entry, breeder),
      }))}
      onClose={onClose}
    />
  );
}
