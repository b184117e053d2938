type Held = { value: Promise<unknown>; size: number };

/** Counted for each value beside its text, so that thousands of short ones are dropped too. */
const leastSize = 200;

/** A cache that drops the least recently used values when their texts are too long together. */
export class RecentValues {
  private readonly held = new Map<string, Held>();
  private total = 0;

  constructor(private readonly room: number) {}

  get(key: string): Promise<unknown> | undefined {
    const found = this.held.get(key);
    if (!found) return undefined;
    this.held.delete(key);
    this.held.set(key, found);
    return found.value;
  }

  set(key: string, value: Promise<unknown>): void {
    this.delete(key);
    this.held.set(key, { value, size: 0 });
  }

  /** Takes note of the length of a value's text, which is only known once it was read or written. */
  measure(key: string, value: Promise<unknown>, length: number): void {
    const found = this.held.get(key);
    if (found?.value !== value) return;
    this.total += length + leastSize - found.size;
    found.size = length + leastSize;
    for (const oldest of this.held.keys()) {
      if (this.total <= this.room) return;
      if (oldest !== key) this.delete(oldest);
    }
  }

  delete(key: string, value?: Promise<unknown>): void {
    const found = this.held.get(key);
    if (!found || (value && found.value !== value)) return;
    this.total -= found.size;
    this.held.delete(key);
  }

  clear(): void {
    this.held.clear();
    this.total = 0;
  }
}
