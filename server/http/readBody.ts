/*
 * Turns the raw bytes of a request into named fields and files. readBody gathers the stream in
 * memory, then lets the content type decide: a multipart type with a boundary goes to readParts,
 * and the rest is tried as JSON. Both ways end in the same Body shape, so callers need not know
 * how the data was sent.
 */
import type { IncomingMessage } from 'node:http';

import type { Upload } from '../records/World';
import { isRecord, type Json } from '../records/values';

const limit = 25 * 1024 * 1024;

export type Body = { body: Json; files: Record<string, Upload & { name: string }> };

/** Reads a JSON or multipart body; anything else counts as empty. */
export async function readBody(request: IncomingMessage): Promise<Body> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Checked before the chunk is kept, so memory stays bounded even when the length was not
    // announced. A body of exactly the limit still passes.
    if (size > limit) throw new Error('The request is too large');
    chunks.push(chunk);
  }
  const content = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  const boundary = /multipart\/form-data.*boundary="?([^";]+)/i.exec(type)?.[1];
  if (boundary) return readParts(content, boundary);
  try {
    // An empty body is parsed as 'null', which is no record and so gives empty fields.
    const value: unknown = JSON.parse(content.toString('utf8') || 'null');
    return { body: isRecord(value) ? value : {}, files: {} };
  } catch {
    return { body: {}, files: {} };
  }
}

function readParts(content: Buffer, boundary: string): Body {
  const result: Body = { body: {}, files: {} };
  const mark = Buffer.from(`--${boundary}`);
  for (let start = content.indexOf(mark); start >= 0;) {
    // The mark that ends one part also starts the next, so the search resumes at it. The closing
    // mark has no successor and ends the loop.
    const end = content.indexOf(mark, start + mark.length);
    if (end < 0) break;
    // Between two marks: a line break, the headers, an empty line, the value, a line break.
    const part = content.subarray(start + mark.length + 2, end - 2);
    const split = part.indexOf('\r\n\r\n');
    const headers = part.subarray(0, split).toString('utf8');
    const value = part.subarray(split + 4);
    // The space or semicolon in front keeps this from matching the end of "filename=".
    const name = /[; ]name="([^"]*)"/i.exec(headers)?.[1];
    const filename = /filename="([^"]*)"/i.exec(headers)?.[1];
    const type = /content-type: *([^\r\n]+)/i.exec(headers)?.[1] ?? 'application/octet-stream';
    // An empty filename still makes a file. The content is a view into the request's buffer, not a
    // copy. A repeated name replaces the earlier one.
    if (name && filename !== undefined) result.files[name] = { name: filename, type, content: value };
    else if (name) result.body[name] = value.toString('utf8');
    start = end;
  }
  return result;
}
