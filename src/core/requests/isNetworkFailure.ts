/** Whether a request found no network, or was cut off before the answer came. The server may have heard it. */
export function isNetworkFailure(error: unknown): boolean {
  const { name, message } = (error ?? {}) as { name?: string; message?: string };
  return name === 'AbortError' || message === 'Aborted' || message === 'Network request failed';
}
