import { IconBadge } from '#/ui/buttons/IconBadge';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type SelectionButtonsProps = {
  /** What is marked, such as "litters". */
  things: string;
  /** Left out where the user has no right to it. */
  onEdit?: () => void;
  onDelete?: () => void;
};

/** What can be done with all marked rows of a list at once. */
export function SelectionButtons({ things, onEdit, onDelete }: SelectionButtonsProps) {
  const button = (label: string, icon: string, color: string, onPress?: () => void) =>
    onPress && (
      <TouchArea accessibilityLabel={`${label} the marked ${things}`} onPress={onPress}>
        <IconBadge color={color} icon={icon} iconSize={14} size={32} />
      </TouchArea>
    );
  return (
    <>
      {button('Edit', 'pencil-alt', palette.accent, onEdit)}
      {button('Delete', 'trash-alt', palette.danger, onDelete)}
    </>
  );
}
