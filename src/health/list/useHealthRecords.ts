import { useState } from 'react';

import type { Id } from '#/api/records';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { usePagedList } from '#/core/hooks/usePagedList';
import type { Identified } from '#/core/mergePage';
import { sameJson } from '#/core/sameJson';
import type { HealthQuestion } from './healthSource';

/** The ailments or treatments of a breeder, or of the whole rabbitry, and what the user asks to see of them. */
export function useHealthRecords<Row extends Identified, Data>(
  source: PagedSource<Row, HealthQuestion, Data>,
  breederId?: Id,
) {
  const [question, setQuestion] = useState<HealthQuestion>({
    status: '',
    search: '',
    from: '',
    to: '',
    breederId,
  });
  const list = usePagedList(source, question);

  function ask(changes: Partial<HealthQuestion>) {
    const next = { ...question, ...changes };
    if (sameJson(next, question)) list.reload();
    else setQuestion(next);
  }

  return {
    list,
    question,
    showStatus: (status: HealthQuestion['status']) => ask({ status }),
    search: (text: string) => void (text.trim() && ask({ search: text })),
    cancelSearch: () => ask({ search: '' }),
    /** Takes the days as "YYYY-MM-DD". */
    showPeriod: (from: string, to: string) => ask({ from, to }),
  };
}
