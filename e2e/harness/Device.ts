import type { Rabbitry } from '../../server/handler';
import type { Visitor } from './Visitor';

export type Size = 'phone' | 'tablet';

/** What runs the app during a walk. */
export type Device = {
  isBrowser: boolean;
  /** Hands a walk to the runner of these tests; without steps it is one for another device. */
  test: (name: string, steps?: () => Promise<void>) => void;
  /** Opens the app for a visitor who has never used it. */
  open: (rabbitry: Rabbitry, size: Size) => Promise<OpenApp>;
};

export type OpenApp = {
  visitor: Visitor;
  /** Keeps what the visitor sees, and says where. */
  keepPicture: (name: string) => Promise<string>;
  close: () => Promise<void>;
};
