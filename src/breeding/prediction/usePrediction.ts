import { useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Sex } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { alertRefusal, isRefused } from '#/core/requests/refusal';

type Parent = {
  breeder: Breeder;
  /** Empty when the server knows none; missing until it has answered. */
  genotype?: string;
};
type Pair = { [Key in Sex]?: Parent };

/** The genotypes of a pair, and what their kits may inherit. */
export function usePrediction() {
  const [pair, setPair] = useState<Pair>({});
  const [rows, setRows] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  // Answers may come late, when the user has already chosen another pair.
  const newest = useRef(pair);

  function put(next: Pair) {
    newest.current = next;
    setPair(next);
  }

  async function predict({ buck, doe }: Pair) {
    if (!buck?.genotype || !doe?.genotype) return;
    setLoading(true);
    const asked = newest.current;
    const answer = await ScheduleService.fetchGenotypes({ buck: buck.breeder.id, doe: doe.breeder.id }).catch(
      () => null,
    );
    if (newest.current !== asked) return;
    setLoading(false);
    if (typeof answer?.data === 'string' && !isRefused(answer)) setRows(answer.data);
    else if (answer) alertRefusal(answer);
  }

  async function choose(sex: Sex, breeder: Breeder) {
    const parent: Parent = { breeder };
    put({ ...newest.current, [sex]: parent });
    setLoading(false);
    const answer = await ScheduleService.getZodeziGenes({ genes_id: breeder.id }).catch(() => null);
    if (newest.current[sex] !== parent || !answer) return;
    if (isRefused(answer)) return alertRefusal(answer);
    put({ ...newest.current, [sex]: { breeder, genotype: answer.data?.genotype ?? '' } });
    await predict(newest.current);
  }

  return {
    pair,
    /** The table of the last pair that was predicted; it stays until the next one comes. */
    rows,
    isLoading,
    choose: (sex: Sex) => (breeder: Breeder) => void choose(sex, breeder),
  };
}
