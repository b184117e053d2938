import { readBytes } from '#/platform/files';

/** A file on the device, as a form field. */
export type UploadFile = { uri: string; type: string; name: string };
export type FormFields = Readonly<Record<string, unknown>>;

/**
 * A multipart form with one part for each field. Written here because the phone's own client sends file
 * names with "%20" in place of blanks.
 */
export async function formBody(fields: FormFields): Promise<{ body: Uint8Array<ArrayBuffer>; type: string }> {
  const boundary = `----form${Math.random().toString(36).slice(2)}${Date.now().toString(36)}`;
  const pieces: (string | Uint8Array<ArrayBuffer>)[] = [];
  for (const [name, value] of Object.entries(fields)) {
    const head = `--${boundary}\r\nContent-Disposition: form-data; name="${quoted(name)}"`;
    if (isFile(value)) {
      const type = value.type || 'application/octet-stream';
      pieces.push(`${head}; filename="${quoted(value.name)}"\r\nContent-Type: ${type}\r\n\r\n`);
      pieces.push(await readBytes(value.uri), '\r\n');
    } else {
      pieces.push(`${head}\r\n\r\n${String(value)}\r\n`);
    }
  }
  pieces.push(`--${boundary}--\r\n`);
  return { body: joined(pieces), type: `multipart/form-data; boundary=${boundary}` };
}

function isFile(value: unknown): value is UploadFile {
  return typeof value === 'object' && value !== null && 'uri' in value && 'name' in value;
}

const quoted = (text: string) => text.replace(/["\r\n]/g, encodeURIComponent);

function joined(pieces: (string | Uint8Array<ArrayBuffer>)[]): Uint8Array<ArrayBuffer> {
  const encoder = new TextEncoder();
  const parts = pieces.map((piece) => (typeof piece === 'string' ? encoder.encode(piece) : piece));
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let end = 0;
  for (const part of parts) {
    whole.set(part, end);
    end += part.length;
  }
  return whole;
}
