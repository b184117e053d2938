import { useAppSelector } from '#/state/store';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type SelectionButtonsProps = { onEdit: () => void; onDelete: () => void };

/** What can be done with all marked litters at once. */
export function SelectionButtons({ onEdit, onDelete }: SelectionButtonsProps) {
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  return (
    <>
      {rabbitEdit && (
        <TouchArea accessibilityLabel="Edit the marked litters" hitSlop={hitSlop} onPress={onEdit}>
          <IconBadge color={ThemeConstants.BUCK4COLOR} icon="pencil-alt" iconSize={14} size={32} />
        </TouchArea>
      )}
      {rabbitDelete && (
        <TouchArea accessibilityLabel="Delete the marked litters" hitSlop={hitSlop} onPress={onDelete}>
          <IconBadge color={ThemeConstants.DIED_COLOR} icon="trash-alt" iconSize={14} size={32} />
        </TouchArea>
      )}
    </>
  );
}

const hitSlop = { top: 8, bottom: 8, left: 4, right: 4 };
