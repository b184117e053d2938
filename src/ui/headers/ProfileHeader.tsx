import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { openAddress } from '#/core/openAddress';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { IconHeader } from './IconHeader';

type ProfileHeaderProps = {
  title: string;
  colors: readonly [string, string];
  onBack: () => void;
  menuLabel: string;
  /** Without it there is no menu, such as while the record is loading. */
  onMenuPress?: () => void;
  /** The help article. Without one there is no book. */
  help?: string | null;
  isHelpLast?: boolean;
};

/** The header of a record's profile: the way back, the menu of the record, and help. */
export function ProfileHeader({
  onBack,
  onMenuPress,
  help,
  isHelpLast = false,
  ...props
}: ProfileHeaderProps) {
  const entries = useUnsavedChanges();
  const book = help && <AppIcon color={palette.white} name="book" size={20} />;
  const openHelp = () => help && void openAddress(help);
  return (
    <IconHeader
      colors={props.colors}
      leftIcon={<BackArrowIcon />}
      leftIconPress={() => entries.leave(onBack)}
      leftIconText="Back"
      rightIcon1={!isHelpLast && book}
      rightIcon2={onMenuPress && <MenuDotsIcon />}
      rightIcon3={isHelpLast && book}
      rightIconLabel1="Help"
      rightIconLabel2={props.menuLabel}
      rightIconLabel3="Help"
      rightIconPress1={openHelp}
      rightIconPress2={onMenuPress}
      rightIconPress3={openHelp}
      title={props.title}
    />
  );
}
