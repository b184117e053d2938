const units = ['kb', 'mb', 'gb', 'tb', 'pb', 'eb', 'zb', 'yb'];

/** "1.5 mb" for a number of bytes above 0. */
export function formatFileSize(size: number): string {
  const power = Math.max(1, Math.floor(Math.log2(size) / 10));
  return `${Number((size / 1024 ** power).toFixed(2))} ${units[power - 1]}`;
}
