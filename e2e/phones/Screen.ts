type Props = Record<string, unknown>;

export type Piece = {
  tag: number;
  view: string;
  props: Props;
  /** What React wants back with an event of this piece. */
  handle: unknown;
  children: Piece[];
};

type Handler = (handle: unknown, type: string, event: object) => void;

export const isField = (view: string) => view.includes('TextInput');
const isText = ({ view }: Piece) => /Text/.test(view);
const isModal = ({ view }: Piece) => view.includes('ModalHostView');
const isHidden = ({ props }: Piece) =>
  props.accessibilityElementsHidden === true || props.activityState === 0 || props.display === 'none';

/** Libraries know what belongs to the system by its having every name that one asks for. */
const hostObject = (piece: Piece): Piece => new Proxy(piece, { has: () => true });

const clone = (piece: Piece, children: Piece[] = [], props: Props = {}): Piece =>
  hostObject({ ...piece, props: { ...piece.props, ...props }, children: [...children] });

/** What a piece is called: by its label, its text, or what a field asks for. */
export function nameOf({ view, props, children }: Piece): string {
  if (view === 'RCTRawText') return String(props.text);
  const own = props.accessibilityLabel ?? props.placeholder;
  return own ? String(own) : children.map(nameOf).join(' ').trim();
}

/** What React draws on, in place of the system: it keeps the tree, and sends back touches and typed text. */
export class Screen {
  private top: Piece[] = [];
  private handler: Handler = () => {};

  constructor(private readonly fail: (fault: string) => void) {}

  /** All that can be seen: the window in front, or the screen without what is covered there. */
  pieces(): Piece[] {
    const below = ({ children }: Piece): Piece[] =>
      children.filter((child) => !isHidden(child)).flatMap((child) => [child, ...below(child)]);
    const all = this.top.flatMap((piece) => [piece, ...below(piece)]);
    const window = all.findLast(isModal);
    return window ? below(window) : all;
  }

  text(): string {
    return this.pieces()
      .filter(({ view }) => view === 'RCTRawText')
      .map(({ props }) => props.text)
      .join(' ');
  }

  /** What a finger can press or type into. */
  targets(): Piece[] {
    return this.pieces().filter(({ view, props }) => props.focusable === true || isField(view));
  }

  touch(piece: Piece): void {
    const place = { target: piece.tag, identifier: 1, pageX: 5, pageY: 5, locationX: 5, locationY: 5 };
    const touch = { ...place, timestamp: Date.now() };
    this.handler(piece.handle, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.handler(piece.handle, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  type(piece: Piece, text: string): void {
    this.handler(piece.handle, 'topChange', { target: piece.tag, text, eventCount: 1 });
  }

  private append(parent: Piece, child: Piece): Piece {
    if (child.view === 'RCTRawText' && !isText(parent))
      this.fail(`A text stands outside of a text element: "${String(child.props.text)}"`);
    parent.children.push(child);
    return parent;
  }

  /** The interface that React Native expects of the system. */
  readonly manager = {
    createNode: (tag: number, view: string, _root: number, props: Props | null, handle: unknown) =>
      hostObject({ tag, view, props: props ?? {}, handle, children: [] }),
    cloneNode: (piece: Piece) => clone(piece, piece.children),
    cloneNodeWithNewChildren: (piece: Piece, children?: Piece[]) => clone(piece, children),
    cloneNodeWithNewProps: (piece: Piece, props: Props) => clone(piece, piece.children, props),
    // The children may be left out.
    cloneNodeWithNewChildrenAndProps: (piece: Piece, ...change: [Piece[], Props] | [Props]) =>
      change.length === 2 ? clone(piece, ...change) : clone(piece, [], change[0]),
    createChildSet: () => [],
    appendChild: (parent: Piece, child: Piece) => this.append(parent, child),
    appendChildToSet: (set: Piece[], child: Piece) => void set.push(child),
    completeRoot: (_root: number, set: Piece[]) => void (this.top = set),
    registerEventHandler: (handler: Handler) => void (this.handler = handler),
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 536870912,
    unstable_getCurrentEventPriority: () => 32,
    measure: (_piece: Piece, tell: (...box: number[]) => void) => tell(0, 0, 100, 40, 0, 0),
    measureInWindow: (_piece: Piece, tell: (...box: number[]) => void) => tell(0, 0, 100, 40),
    measureLayout: (_piece: Piece, _to: Piece, _fail: unknown, tell: (...box: number[]) => void) =>
      tell(0, 0, 100, 40),
    getBoundingClientRect: () => [0, 0, 100, 40],
    getRelativeLayoutMetrics: () => [0, 0, 0, 0],
    compareDocumentPosition: () => 0,
    findNodeAtPoint: () => {},
    findShadowNodeByTag_DEPRECATED: () => {},
    setNativeProps: () => {},
    dispatchCommand: () => {},
    sendAccessibilityEvent: () => {},
    setIsJSResponder: () => {},
    configureNextLayoutAnimation: () => {},
  };
}
