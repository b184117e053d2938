import { useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { ImageRef } from '#/api/images/ImageRef';
import { updateBody } from '#/breeders/editor/breederBodies';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import { useSave } from '#/core/hooks/useSave';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import type { PickedImage } from '#/platform/photoLibrary';
import { BreederActions } from '#/state/breeders/BreederActions';
import { useAppDispatch } from '#/state/store';
import { picturesInStripOrder } from '#/ui/photos/imageRefs';
import { uploadPhotos } from '#/ui/photos/uploadPhotos';
import { photoOrder } from './photoOrder';

type Picked = { of: Breeder['id']; photos: readonly PickedImage[] };

/** The photos of the breeder whose profile is open. Those picked wait, also while the view is closed, for "Upload". */
export function useProfilePhotos(breeder: Breeder | null, afterSave: () => void) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const [picked, setPicked] = useState<Picked | null>(null);
  const photos = picked && picked.of === breeder?.id ? picked.photos : [];
  const paths = photos.map(({ path }) => path);
  const shown = useRef(breeder);
  shown.current = breeder;

  const { save, isSaving } = useSave<Breeder, unknown, ImageRef[]>({
    upload: () => uploadPhotos('breeders', photos),
    uploadFailure: 'Failed to save breeder',
    request: ({ id }, uploaded = []) =>
      dispatch(
        BreederActions.updateBreeder({
          id,
          change(newest) {
            const stored = newest.images ?? [];
            // Some may be there already, if the answer to their save was lost.
            const added = uploaded.filter(({ path }) => !stored.some((one) => one.path === path));
            const order = photoOrder(
              newest,
              added.flatMap(({ localPath }) => localPath ?? []),
            );
            const images = picturesInStripOrder(order, [...stored, ...added]);
            // The first picture becomes the main one.
            return updateBody({ ...newest, images, image: null });
          },
        }),
      ),
    onRefused(answer) {
      // The other reasons have been told by then.
      const error = fieldErrorOf(answer, 'tattoo');
      if (error) AppAlert.show('Failed', error);
    },
    after() {
      setPicked(null);
      setOpen(false);
      afterSave();
      AppEventBus.publish(EventSubscription.BreederEvents, { type: 'Active' });
    },
  });

  async function pick() {
    if (!breeder) return;
    const photo = await OpenImagePicker();
    if (!photo || shown.current?.id !== breeder.id) return;
    setPicked((now) => ({ of: breeder.id, photos: [...(now?.of === breeder.id ? now.photos : []), photo] }));
    setOpen(true);
  }

  const order = breeder ? photoOrder(breeder, paths) : [];
  return {
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    picked: paths,
    /** Without a picture that has to leave for a new one. */
    stored: (breeder?.images ?? []).map(({ path }) => path).filter((path) => order.includes(path)),
    pick,
    save: () => void (breeder?.name && save(breeder)),
    isSaving,
  };
}
