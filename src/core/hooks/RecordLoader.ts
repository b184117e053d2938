import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { sameJson } from '#/core/sameJson';
import { Loader } from './Loader';

/** Where a record comes from. The key names it: an id, or all that a list depends on. */
export type RecordSource<Key, Record, Data = Record> = {
  /** The device's copy. */
  read?: (key: Key) => Promise<Record | null>;
  ask: (key: Key) => Promise<Answer<Data>>;
  write?: (record: Record, key: Key) => unknown;
  /** Tells the user, where the screen itself doesn't show that the server refused. */
  onRefused?: (answer: Answer<Data>) => void;
} & ([Data] extends [Record & readonly unknown[]] ? Partial<Reading<Data, Record>> : Reading<Data, Record>);

type Reading<Data, Record> = {
  /**
   * Takes the record from the answer's data; null means that the server refused. It can be left out where the data is
   * the list itself: anything else than a list is then a refusal.
   */
  recordOf: (data: Data) => Record | null | undefined;
};

export type LoadedRecord<Record> = {
  record: Record | null;
  /** The request that may still change the record. */
  runId: number | null;
  hasFailed: boolean;
  isRefused: boolean;
  /** The server has no such record any more. */
  isGone: boolean;
};

export const noRecord: LoadedRecord<never> = {
  record: null,
  runId: null,
  hasFailed: false,
  isRefused: false,
  isGone: false,
};

/**
 * Loads one record: shows the device's copy, asks the server, then shows and stores the answer. An answer for an
 * earlier key is stored for that key, and not shown.
 */
export class RecordLoader<Key, Record, Data> extends Loader<LoadedRecord<Record>, Key> {
  state: LoadedRecord<Record> = noRecord;
  private isReloading = false;

  constructor(public source: RecordSource<Key, Record, Data>) {
    super();
  }

  start = (name: string, key: Key) => {
    this.asked = { name, question: key };
    this.state = { ...noRecord, isRefused: this.state.isRefused };
    void this.load();
  };

  /**
   * Loads the record again; the old one stays in view until the answer comes. Several calls at once make one request,
   * because a form reports its save both by callbacks and by events.
   */
  reload = () => {
    if (this.isReloading) return;
    this.isReloading = true;
    void this.load();
    void Promise.resolve().then(() => (this.isReloading = false));
  };

  /** Changes the record and its copy, once the server has accepted the change. */
  change = (next: (record: Record) => Record) => {
    const { record } = this.state;
    if (record === null || !this.asked) return;
    const changed = next(record);
    this.overtakeRun();
    this.set({ record: changed });
    this.source.write?.(changed, this.asked.question);
  };

  protected askAgain() {
    this.reload();
  }

  private async load(): Promise<void> {
    if (!this.asked) return;
    this.noteRequest();
    const { source } = this;
    const { recordOf = listIn<Record> } = source;
    const { name, question: key } = this.asked;
    const runId = this.beginRun(name);
    const set = (members: Partial<LoadedRecord<Record>>) => {
      if (this.state.runId === runId) this.set(members);
    };
    const showCopy = async () => {
      // A copy that can't be read is no copy.
      const record = (await source.read?.(key).catch(() => null)) ?? null;
      if (record !== null && this.state.record === null) set({ record });
    };
    this.set({ runId, hasFailed: false, isGone: false });

    /** Awaited below: a request may fail before the copy has been read, most of all without a network. */
    const copyShown = showCopy();
    try {
      const answer = await source.ask(key);
      const { data } = answer;
      const isAccepted = data !== null && !isRefused(answer) && !isMessage(data);
      const record = isAccepted ? (recordOf(data) ?? null) : null;
      if (record !== null) {
        if (this.isOvertaken(name, runId)) return this.state.runId === runId ? this.load() : undefined;
        source.write?.(record, key);
        const isSame = sameJson(this.state.record, record);
        return set({ record: isSame ? this.state.record : record, runId: null, isRefused: false });
      }
      await copyShown;
      if (data === null || answer.status >= 500)
        return set({ runId: null, hasFailed: true, isGone: answer.status === 404 });
      if (this.state.runId === runId) source.onRefused?.(answer);
      set({ runId: null, isRefused: true });
    } catch {
      // The HTTP client has told the user.
      await copyShown;
      set({ runId: null, hasFailed: true });
    }
  }

  private set(members: Partial<LoadedRecord<Record>>) {
    this.show({ ...this.state, ...members });
  }
}

const listIn = <List>(data: unknown) => (Array.isArray(data) ? (data as List) : null);

/** Whether the data is only a message. The server may refuse a record like this under a success status. */
function isMessage(data: unknown): boolean {
  const names = Object.keys(Object(data));
  return names.includes('message') && names.every((name) => ['message', 'status', 'success'].includes(name));
}
