import { useRef, useState } from 'react';

import { AppAlert } from '#/core/alerts';
import { withSavingForm } from '#/core/records/createOnce';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { runSave } from './runSave';
import { useUnsavedChanges } from './useUnsavedChanges';

/** What happens when a form is saved, in this order. */
export type SaveSteps<Entries, Uploaded, Data> = {
  /** Looks at the entries, tells the user what is missing, and gives false to end the save there. */
  check?: (entries: Entries) => boolean | Promise<boolean>;
  /** Uploads photos. When that fails, the record is not sent. */
  upload?: (entries: Entries) => Promise<Uploaded>;
  /** What the user reads when an upload fails, such as "Failed to save breeder". */
  uploadFailure?: string;
  request: (entries: Entries, uploaded: Uploaded | undefined) => Promise<Answer<Data>>;
  /** What an accepted answer must say besides, such as a true `status`. */
  isAccepted?: (data: Data | null) => boolean;
  /** What the user reads when the server refuses without a reason. */
  refusal?: string;
  /** Replaces the message about a refusal. */
  onRefused?: (answer: Answer<Data>) => void;
  /** What follows a success: messages, events, callbacks, the way back. */
  after?: (data: Data | null, entries: Entries) => void | Promise<void>;
};

type Stage = 'uploading' | 'saving' | null;

/** Saves a form, one save at a time. `save` resolves with whether the server has accepted the entries. */
export function useSave<Entries = void, Data = unknown, Uploaded = void>(
  steps: SaveSteps<Entries, Uploaded, Data>,
) {
  const [stage, setStage] = useState<Stage>(null);
  /** `createOnce` recognises the form by this ref. */
  const isRunning = useRef(false);
  const typed = useUnsavedChanges();

  async function run(entries: Entries): Promise<boolean> {
    const checked = steps.check?.(entries);
    // Some checks ask the server.
    if (checked instanceof Promise) setStage('saving');
    if (steps.check && !(await checked)) return false;
    let uploaded: Uploaded | undefined;
    if (steps.upload) {
      setStage('uploading');
      try {
        uploaded = await steps.upload(entries);
      } catch {
        AppAlert.show('Image Upload Failed', steps.uploadFailure ?? 'Failed to save');
        return false;
      }
    }
    setStage('saving');
    const request = withSavingForm(isRunning, () => steps.request(entries, uploaded));
    const answer = await request.catch(() => null);
    // The HTTP client has told the user.
    if (!answer) return false;
    if (isRefused(answer) || steps.isAccepted?.(answer.data) === false) {
      if (steps.onRefused) steps.onRefused(answer);
      else alertRefusal(answer, steps.refusal);
      return false;
    }
    setStage(null);
    typed.settle();
    await steps.after?.(answer.data, entries);
    return true;
  }

  async function save(entries: Entries): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    try {
      return await runSave(typed, () => run(entries));
    } finally {
      isRunning.current = false;
      setStage(null);
    }
  }

  return { save, isSaving: stage !== null, isUploading: stage === 'uploading' };
}
