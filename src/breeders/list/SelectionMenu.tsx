import { useState } from 'react';

import { menuIcons } from '#/breeders/menu/menuIcons';
import type { BreederAction } from '#/breeders/status/BreederAction';
import { useAppSelector } from '#/state/store';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { countMarked } from '#/ui/lists/countMarked';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';

type SelectionMenuProps = {
  count: number;
  onEdit: () => void;
  onBreed: () => void;
  onAction: (action: BreederAction) => void;
};

/** The round button beside the title of the list, and what can be done with all marked breeders at once. */
export function SelectionMenu({ count, onEdit, onBreed, onAction }: SelectionMenuProps) {
  const [isOpen, setOpen] = useState(false);
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  const row = (label: string, entry: string, isGranted: boolean, onPress: () => void) => ({
    icon: menuIcons[entry] ?? 'circle',
    label,
    hidden: !isGranted,
    onPress,
  });
  return (
    <>
      <TouchArea accessibilityLabel="Menu of the marked breeders" onPress={() => setOpen(true)}>
        <IconBadge color={palette.accent} icon="caret-down" iconSize={18} size={30} />
      </TouchArea>
      <ActionMenuSheet
        subject={countMarked(count, 'breeder')}
        visible={isOpen}
        rows={[
          row('Edit', 'Edit', rabbitEdit, onEdit),
          row('Breed', 'Breed', rabbitEdit, onBreed),
          row('Archived', 'Archive', rabbitEdit, () => onAction('Archive')),
          row('Sell', 'Sell', rabbitEdit, () => onAction('Sold')),
          row('Cull', 'Cull', rabbitEdit, () => onAction('Cull')),
          row('Delete', 'Delete', rabbitDelete, () => onAction('Delete')),
        ]}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
