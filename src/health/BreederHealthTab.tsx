import { useState } from 'react';

import type { Id } from '#/api/records';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { AilmentsList } from './ailments/AilmentsList';
import { TreatmentsList } from './treatments/TreatmentsList';

/** The health records of one breeder. */
export function BreederHealthTab({ id }: { id: Id }) {
  const [shown, show] = useState('Ailments');
  const tab = (title: string, List: typeof AilmentsList) => ({
    title,
    screen: <List key={title} breederId={id} />,
    isSelected: title === shown,
    onPress: () => show(title),
  });
  return <HeaderTab tabs={[tab('Ailments', AilmentsList), tab('Treatments', TreatmentsList)]} />;
}
