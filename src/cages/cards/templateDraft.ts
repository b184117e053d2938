import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { CageCardOrientations, CageCardSizes } from '#/core/enums/cageCards';
import { CageCardData } from '#/ui/tables/CageCardData';

const { Types, Sizes, Orientations } = CageCardData;

/** An id that the table doesn't have counts as not chosen. */
const idIn = <Id extends string>(rows: readonly { id: Id }[], id?: string) =>
  rows.find((row) => row.id === id)?.id ?? null;

/** A template whose kind and size may still be open. */
export type TemplateDraft = Omit<CageCardTemplate, 'type' | 'size'> & {
  type: CageCardTemplate['type'] | null;
  size: CageCardTemplate['size'] | null;
  /** Large cards always lie. This is what the card returns to with another size. */
  lastSelectedOrientation: CageCardTemplate['orientation'];
};

/** A template as the server keeps it, where older ones lack members. */
type StoredTemplate = Omit<CageCardTemplate, 'hole'> & { hole?: unknown };

export const templateDraft = {
  of(template?: StoredTemplate): TemplateDraft {
    const { id = 0, name = '', fields } = template ?? {};
    const orientation = idIn(Orientations, template?.orientation) ?? CageCardOrientations.Vertical;
    const hasHole = template !== undefined && !['0', 'false'].includes(String(template.hole));
    return {
      id,
      name,
      type: idIn(Types, template?.type),
      size: idIn(Sizes, template?.size),
      orientation,
      hole: hasHole ? '1' : '0',
      fields,
      lastSelectedOrientation: orientation,
    };
  },

  withSize(draft: TemplateDraft, size: CageCardTemplate['size']): TemplateDraft {
    if (size !== CageCardSizes.Large) return { ...draft, size, orientation: draft.lastSelectedOrientation };
    return {
      ...draft,
      size,
      orientation: CageCardOrientations.Horizontal,
      lastSelectedOrientation: draft.orientation,
    };
  },

  /** The hole is at the head of an upright card. */
  withOrientation: (draft: TemplateDraft, orientation: CageCardTemplate['orientation']): TemplateDraft => ({
    ...draft,
    orientation,
    hole: '0',
  }),

  /** The template without what it lacks. */
  known: ({
    lastSelectedOrientation: _,
    type,
    size,
    ...draft
  }: TemplateDraft): Partial<CageCardTemplate> => ({
    ...draft,
    ...(type && { type }),
    ...(size && { size }),
  }),

  /** The template as it can be laid out; nothing while something is missing. */
  finished({ lastSelectedOrientation: _, type, size, ...draft }: TemplateDraft): CageCardTemplate | null {
    return draft.name && type && size ? { ...draft, type, size } : null;
  },
};
