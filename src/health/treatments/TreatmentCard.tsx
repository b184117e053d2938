import type { Treatment } from '#/api/health/Treatment';
import { HealthCard } from '#/health/list/HealthCard';
import { courseFacts } from '#/health/list/courseFacts';
import type { CardHandles } from '#/health/list/HealthList';

/** A treatment with the ailment that it is for, and behind its button how it is given. */
export function TreatmentCard({ treatment, ...handles }: CardHandles & { treatment: Treatment }) {
  const { ailment, status } = treatment;
  const isActive = status === 'active';
  return (
    <HealthCard
      {...handles}
      badge={{ text: isActive ? 'Active' : 'Cured', isActive }}
      details={[courseFacts(treatment)]}
      facts={[
        ['Ailment:', ailment?.name],
        ['Treatment:', treatment.name],
        ['Symptoms:', ailment?.symptom],
        ['Start Date:', treatment.start_date],
      ]}
      record={treatment}
    />
  );
}
