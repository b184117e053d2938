import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { requireOnline } from '#/core/requests/requireOnline';
import { singleFlight } from '#/core/singleFlight';

type CheckedForm<Field extends string> = {
  /** What is wrong with each field; "" where nothing is. */
  check: () => Record<Field, string>;
  /** While its promise is pending, further submits do nothing. */
  send: () => void | Promise<unknown>;
};

/** A form that asks for the network first, then says at once all that is wrong, and sends only what is right. */
export function useCheckedForm<Field extends string>(form: CheckedForm<Field>) {
  const [messages, setMessages] = useState<Partial<Record<Field, string>>>({});
  // The user may go on typing while the network is looked for.
  const latest = useRef(form);
  latest.current = form;

  const [submit] = useState(() =>
    singleFlight(async () => {
      if (!(await requireOnline())) return;
      const found = latest.current.check();
      setMessages(found);
      if (Object.values(found).some(Boolean)) return;
      Keyboard.dismiss();
      await latest.current.send();
    }),
  );

  /** Takes away the message of a field in which the user is writing again. */
  function typed(field: Field, text: string) {
    if (text) setMessages((shown) => ({ ...shown, [field]: '' }));
  }

  return { messages, submit: () => void submit(), typed };
}
