/** What to ask for, and the mark of the answer that is known already. */
export type Question = { address: string; init: RequestInit; knownMark: string };

export type ReadAnswer = {
  /** 204 also means that the answer is the known one. */
  status: number;
  headers: [string, string][];
  mark: string;
  content: ArrayBuffer | null;
};

async function read({ address, init, knownMark }: Question): Promise<ReadAnswer> {
  const answer = await fetch(address, init);
  const { status, ok } = answer;
  const headers = [...answer.headers];
  const content = await answer.arrayBuffer();
  // `crypto.subtle` exists only on HTTPS pages.
  const digest = ok ? await globalThis.crypto.subtle?.digest('SHA-256', content) : undefined;
  const mark = digest ? btoa(String.fromCharCode(...new Uint8Array(digest))) : '';
  if (mark && mark === knownMark) return { status: 204, headers, mark, content: null };
  return { status, headers, mark, content: content.byteLength ? content : null };
}

/** This module is a web worker. It posts null when there was no connection. */
onmessage = async ({ data }: MessageEvent<Question>) => {
  const answer = await read(data).catch(() => null);
  postMessage(answer, { transfer: answer?.content ? [answer.content] : [] });
};
