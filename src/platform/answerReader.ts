/** What to ask for, and the mark of the answer that is known already. */
export type Question = { address: string; init: RequestInit; knownMark: string };

export type ReadAnswer = {
  /** 204 stands for the known answer too. */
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
  // Browsers make marks only where the address is safe.
  const digest = ok ? await globalThis.crypto.subtle?.digest('SHA-256', content) : undefined;
  const mark = digest ? btoa(String.fromCharCode(...new Uint8Array(digest))) : '';
  if (mark && mark === knownMark) return { status: 204, headers, mark, content: null };
  return { status, headers, mark, content: content.byteLength ? content : null };
}

/** This module runs by itself, in a thread beside the page. No answer means that there was no connection. */
onmessage = async ({ data }: MessageEvent<Question>) => {
  const answer = await read(data).catch(() => null);
  postMessage(answer, { transfer: answer?.content ? [answer.content] : [] });
};
