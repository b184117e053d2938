import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { AppAlert } from '#/core/alerts';
import { emailMessage } from '#/core/helpers/emailMessage';
import { useSave } from '#/core/hooks/useSave';
import { openAddress } from '#/core/openAddress';
import { path } from '#/core/requests/path';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import { apiBaseUri } from '#/platform/buildSettings';
import { downloadPedigree } from './downloadPedigree';

export type PedigreeSharing = ReturnType<typeof usePedigreeSharing>;

/** The ways in which a pedigree leaves the app: as a file, by e-mail and as a page that everybody can read. */
export function usePedigreeSharing(subject: PedigreeSubject) {
  const { id, isKit, token } = subject;
  const [isDownloading, setDownloading] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');

  const { save, isSaving } = useSave<void, { message?: string }>({
    check() {
      const message = emailMessage(email);
      setError(message);
      return !message;
    },
    request: () => BreederService.emailPedigrees(path`admin/breeders/${id}/pdf/email`, { email, id }),
    after(answer) {
      setAsking(false);
      setEmail('');
      if (answer?.message) AppAlert.show('Email Sent', emailOutcome(answer.message));
    },
  });

  return {
    isDownloading,
    async download() {
      setDownloading(true);
      try {
        // The user may take their time with the file; the next download needn't wait for that.
        await downloadPedigree(subject, () => setDownloading(false));
      } finally {
        setDownloading(false);
      }
    },
    openEmail: () => setAsking(true),
    publicLink: () => void openAddress(apiBaseUri + (isKit ? 'p/k/' : 'p/') + path`${token ?? ''}`),

    /** For the dialog that asks for the address. */
    emailDialog: {
      visible: isAsking,
      value: email,
      error,
      isSaving,
      onChangeText: setEmail,
      onSave: () => void save(),
      onCancel: () => setAsking(false),
    },
  };
}

/** The server spells its confirmation like this. */
const confirmation = 'Successfuly sent the pedigree to';

const emailOutcome = (message: string) =>
  message.includes(confirmation)
    ? 'Your request is being processed. The Pedigree PDF will be sent to your email shortly.'
    : message;
