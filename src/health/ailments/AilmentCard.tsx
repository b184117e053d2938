import type { Ailment } from '#/api/health/Ailment';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { HealthCard } from '#/health/list/HealthCard';
import { courseFacts } from '#/health/list/courseFacts';
import type { CardHandles } from '#/health/list/HealthList';

/** An ailment, and behind its button the treatments given for it. */
export function AilmentCard({ ailment, ...handles }: CardHandles & { ailment: Ailment }) {
  const { status, treatments = [] } = ailment;
  return (
    <HealthCard
      {...handles}
      showsCage
      badge={
        Boolean(status) && {
          text: capitalizeFirstLetter(status),
          isActive: status.toLowerCase() === 'active',
        }
      }
      details={treatments.map((treatment) => [['Treatment:', treatment.name], ...courseFacts(treatment)])}
      facts={[
        ['Ailment:', ailment.name],
        ['Symptoms:', ailment.symptom],
        ['Start Date:', ailment.start_date],
        ['Cured Date:', ailment.cured_date || 'Pending'],
        ['Notes:', ailment.notes],
      ]}
      record={ailment}
    />
  );
}
