import { useLayoutEffect, useRef } from 'react';

import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import type { PickedImage } from '#/platform/photoLibrary';

import { type StripContent, withoutPicture, withPhoto, withReplacement } from './photoStripRules';

type Options = {
  content: StripContent;
  /** Takes the new content; `removed` is the position that a removal took out. */
  onChange: (content: StripContent, removed?: number) => void;
  /** Whether an added photo is cropped to a small portrait; `cropsReplacement` is for one that replaces another. */
  crops?: boolean;
  cropsReplacement?: boolean;
  /** The photos are of receipts, whose text must stay readable. */
  areDocuments?: boolean;
  /** Gives false to keep the library closed. */
  mayPick?: () => Promise<boolean>;
};

/** What the buttons of a photo strip do. A photo that comes late joins the strip as it is by then. */
export function useStripActions({
  content,
  onChange,
  crops = true,
  cropsReplacement = crops,
  areDocuments = false,
  mayPick,
}: Options) {
  const latest = useRef({ content, onChange });
  const picking = useRef<Promise<unknown>>(undefined);
  useLayoutEffect(() => {
    latest.current = { content, onChange };
  });

  function change(next: StripContent, removed?: number) {
    latest.current.content = next;
    latest.current.onChange(next, removed);
  }

  function pick(crop: boolean, put: (now: StripContent, photo: PickedImage) => StripContent) {
    async function run() {
      if (mayPick && !(await mayPick())) return;
      const photo = await OpenImagePicker(crop, areDocuments);
      if (photo) change(put(latest.current.content, photo));
    }
    picking.current = Promise.all([picking.current, run()]);
  }

  return {
    add: () => pick(crops, withPhoto),
    replace(index: number) {
      const address = content.addresses[index] ?? '';
      pick(cropsReplacement, (now, photo) => withReplacement(now, address, photo));
    },
    remove: (index: number) => change(withoutPicture(latest.current.content, index), index),
    /** Waits for a photo that is still being picked, then gives the content. */
    async settled(): Promise<StripContent> {
      await picking.current;
      return latest.current.content;
    },
  };
}
