import { useMemo, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreederCategory } from '#/api/breeders/BreederCategory';
import { breederLabel } from '#/api/breeders/breederLabel';
import type { Id } from '#/api/records';
import { addCategory } from '#/breeders/categories/addCategory';
import { AppAlert } from '#/core/alerts';
import { type Day, dayText, thisDay } from '#/core/dates/Day';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useIsUnmounted } from '#/core/hooks/useIsUnmounted';
import { useSave } from '#/core/hooks/useSave';
import { useEdit } from '#/core/records/useEdit';
import type { Answer } from '#/core/requests/Answer';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { unitLabel } from '#/core/weights/weightUnits';
import { BreederActions } from '#/state/breeders/BreederActions';
import { useAppDispatch } from '#/state/store';
import type { PhotoEdit } from '#/ui/photos/usePhotoStrip';
import { namedAsStored } from '#/ui/weights/weightLists';
import { createBody, multiEditBody, updateBody } from './breederBodies';
import { draftOf, newDraft, type BreederDraft, type BreederEntries } from './BreederDraft';
import { useDraftLoading, type EditorMode } from './useDraftLoading';

type Options = {
  /** The breeder to edit. */
  breeder?: Breeder;
  /** Several breeders that get some fields in common. */
  breederArray?: Breeder[];
  isMultiple?: boolean;
  afterSave?: () => void;
  /** Uploads what waits for it, and gives the pictures as they were and as the user arranged them. Rejects when one fails. */
  uploadPictures: () => Promise<PhotoEdit>;
  close: () => void;
};

const parentText = (parent: Breeder | null | undefined, id: Id | null | undefined) =>
  parent && Number(id) > 0 ? breederLabel(parent) : '';

export type BreederEditor = ReturnType<typeof useBreederEditor>;

/** Writes down a new breeder, edits one, or changes several at once. */
export function useBreederEditor({
  breeder,
  breederArray = [],
  isMultiple,
  afterSave,
  uploadPictures,
  close,
}: Options) {
  const mode: EditorMode = breeder ? 'edit' : isMultiple ? 'several' : 'new';
  const dispatch = useAppDispatch();
  // For several breeders an untouched field means "as it is", so nothing is filled in.
  const {
    entries: draft,
    edit,
    change: set,
    fill,
    isUntouched,
  } = useEdit<BreederDraft>(() => (breeder ? draftOf(breeder) : isMultiple ? {} : newDraft()));
  const { categories, categoryOf, ...loading } = useDraftLoading(mode, breeder, fill);
  const [nameError, setNameError] = useState('');
  const isLeft = useIsUnmounted();
  const [tattooError, setTattooError] = useState('');
  const [needsDate, setNeedsDate] = useState(Boolean(breeder?.is_existing_weight_date));
  const [isDateAsked, setDateAsked] = useState(false);

  async function updateSeveral(): Promise<Answer<unknown>> {
    let { category_id } = draft;
    // The request for one breeder adds its category, that for several doesn't.
    if (category_id === 'new') {
      category_id = await addCategory(draft.category_name ?? '');
      if (!category_id) return { status: 0, ok: false, data: null };
      set({ category_id });
    }
    return dispatch(
      BreederActions.updateMultipleBreeder(multiEditBody({ ...draft, category_id }, breederArray)),
    );
  }

  const { save, isSaving, isUploading } = useSave<void, unknown, PhotoEdit>({
    check() {
      if (mode === 'several') return true;
      if (!draft.name?.trim()) setNameError('The name field is required.');
      else if (needsDate && draft.weight_data?.length) {
        AppEventBus.publish(EventSubscription.RefreshDashboard);
        setNeedsDate(false);
        setDateAsked(true);
      } else return true;
      return false;
    },
    upload: mode === 'several' ? undefined : uploadPictures,
    uploadFailure: 'Failed to save breeder',
    request(_entries, pictures = { from: [], to: [] }): Promise<Answer<unknown>> {
      if (mode === 'several') return updateSeveral();
      if (!breeder) return dispatch(BreederActions.createBreeder(createBody(draft, pictures.to)));
      const whole = {
        from: { ...edit.from, images: pictures.from },
        to: { ...edit.to, images: pictures.to },
      };
      return dispatch(
        BreederActions.updateBreeder({
          id: breeder.id,
          change: (newest) => ({ ...updateBody(newest, whole), id: breeder.id }),
        }),
      );
    },
    // Anything else has been told by then.
    onRefused(answer) {
      const error = fieldErrorOf(answer, 'tattoo') ?? '';
      setTattooError(error);
      if (error && isLeft.current) AppAlert.show('Failed', error);
    },
    after() {
      if (afterSave) afterSave();
      else AppEventBus.publish(EventSubscription.BreederEvents, { type: 'Active' });
      close();
    },
  });

  const [firstWeight, ...olderWeights] = draft.weight_data ?? [];
  const categoryId = draft.category_id;
  return {
    mode,
    draft,
    isUntouched,
    ...loading,
    isSaving,
    isUploading,
    save: () => save(),

    nameError,
    tattooError,
    change(members: BreederEntries) {
      if (members.name) setNameError('');
      if (members.tattoo !== undefined) setTattooError('');
      set(members);
    },

    /** For "CategoryPicker", which adds a category that the user names to this very list. */
    categories: useMemo(
      (): BreederCategory[] => (categories ?? []).map((category) => ({ ...category })),
      [categories],
    ),
    category: categoryId
      ? {
          id: categoryId as BreederCategory['id'],
          name: draft.category_name ?? categoryOf(categoryId)?.name ?? '',
        }
      : null,
    chooseCategory: ({ id, name }: { id: Id; name: string }) => set({ category_id: id, category_name: name }),
    chooseParent: (type: 'Father' | 'Mother', parent: Breeder) =>
      set(
        type === 'Father'
          ? { father: parent, father_id: parent.id }
          : { mother: parent, mother_id: parent.id },
      ),

    firstWeight:
      firstWeight &&
      `${firstWeight.text} ${unitLabel(firstWeight.weight.unit)}`.trimEnd() + `, ${dayText(firstWeight.day)}`,
    father: parentText(draft.father, draft.father_id),
    mother: parentText(draft.mother, draft.mother_id),

    /** The weight sheet saves the weighings of a known breeder itself. */
    takeWeights: breeder ? fill : set,

    /** Asks for the day of the earliest weight before the first save. */
    dateDialog: {
      visible: isDateAsked,
      day: firstWeight?.day ?? thisDay(),
      onChange(day: Day) {
        if (!firstWeight) return;
        set({ weight_data: namedAsStored([{ ...firstWeight, day, at: undefined }, ...olderWeights]) });
      },
      close: () => setDateAsked(false),
    },
  };
}
