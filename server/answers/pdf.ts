/*
 * Writes a small PDF by hand: numbered objects first, then a table of where each one begins, then
 * the trailer that points to the table.
 */
import { Reply } from '../http/Reply';

/**
 * Backslashes and parentheses would end or alter a PDF string. Characters beyond one byte become
 * `?`, which keeps lengths in characters equal to lengths in bytes.
 */
const escaped = (line: string) => line.replace(/[\\()]/g, '\\$&').replace(/[^\x20-\xff]/g, '?');

/** A plain document with one page for each list of lines; the first line of a page is its title. */
export function pdf(pages: string[][]): Reply {
  // An object's number is its place in this list plus 1. Three shared objects come first, so the
  // page at index 1 is object 6 and its content object 7; another shared object would shift these
  // references.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${4 + index * 2} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  pages.forEach(([title = '', ...lines], index) => {
    const content = `BT /F1 20 Tf 50 780 Td (${escaped(title)}) Tj /F1 12 Tf 0 -16 Td ${lines
      .map((line) => `0 -18 Td (${escaped(line)}) Tj`)
      .join(' ')} ET`;
    objects.push(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${5 + index * 2} 0 R ` +
        '/Resources << /Font << /F1 3 0 R >> >> >>',
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    );
  });

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  // An entry of this table must be exactly 20 bytes long, hence the space before the line break.
  const table = offsets.map((offset) => `${offset} 00000 n \n`).join('');
  const size = objects.length + 1;
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${table}${end}`;
  return new Reply(200, Buffer.from(file, 'latin1'), { 'content-type': 'application/pdf' });
}
