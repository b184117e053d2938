/*
 * Lists the card templates of one type through the shared cached-list hook, which gets the local
 * cache functions for its stored copy and the card service for fresh data.
 */
import { CageCardService } from '#/api/cages/CageCardService';
import type { CageCardTemplate, CageCardTemplatePage } from '#/api/cages/CageCardTemplate';
import { getTemplate, setTemplate } from '#/api/LocalCache';
import { TaskTypes } from '#/core/enums/tasks';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';

const source: ListSource<string, CageCardTemplate, CageCardTemplate[], CageCardTemplatePage> = {
  read: getTemplate,
  // The service gets null instead of the "all" type, so no type filter is sent, and null for the
  // page.
  ask: (type) => CageCardService.getTemplates(null, type === TaskTypes.All ? null : type),
  recordOf: ({ templates }) => templates,
  write: setTemplate,
  toRows: (templates) => templates,
};

/** All templates of a type, "all" included. */
export const useCardTemplates = (type: string) => useCachedList(source, type);
