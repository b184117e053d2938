import type { ReactNode } from 'react';

import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { Id } from '#/api/records';
import { LeftActionType, RightActionType } from '#/core/enums/headerActions';
import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { useCardPrinting } from './useCardPrinting';

type PrintFrameProps = {
  navigation: AppNavigation;
  template: CageCardTemplate | null;
  /** Whose cards are wanted, in the order of the pages. */
  ids: Id[];
  children: ReactNode;
};

/** The header with the button that prints, around the choice of what to print. */
export function PrintFrame({ navigation, template, ids, children }: PrintFrameProps) {
  const { isPrinting, print } = useCardPrinting();
  return (
    <MasterView>
      <Header
        leftAction={LeftActionType.close}
        navigation={navigation}
        rightActions={[
          {
            type: isPrinting ? RightActionType.progress : RightActionType.print,
            isDisabled: !template || ids.length === 0,
            onPress: () => template && void print(template, ids),
          },
        ]}
        title="Print Cage Cards"
      />
      {children}
    </MasterView>
  );
}
