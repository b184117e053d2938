import { openAddress } from '#/core/openAddress';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { IconHeader } from '#/ui/headers/IconHeader';

type FinanceHeaderProps = {
  title: string;
  /** The help article. Without one there is no book. */
  help?: string | null;
  onBack: () => void;
};

/** The header of the lists about money and contacts. */
export function FinanceHeader({ title, help, onBack }: FinanceHeaderProps) {
  return (
    <IconHeader
      colors={green}
      leftIcon={<BackArrowIcon />}
      leftIconPress={onBack}
      leftIconText="Back"
      rightIcon2={help && <AppIcon color={palette.white} name="book" size={20} />}
      rightIconLabel2="Help"
      rightIconPress2={() => help && void openAddress(help)}
      title={title}
    />
  );
}

const green = [palette.band, palette.band] as const;
