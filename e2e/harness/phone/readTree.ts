export type Props = Record<string, unknown>;
export type TreeNode = { type: string; props: Props; children: (TreeNode | string)[] | null };

/** An element that can be seen. */
export type Part = {
  type: string;
  props: Props;
  /** All that can be read in it. */
  text: string;
  /** What a screen reader calls it. */
  name: string;
  /** The element that takes a touch on it. */
  touched?: Props;
  /** The window it stands in: its place among the windows, 0 for the screen itself. */
  window: number;
};

export type Tree = {
  parts: Part[];
  /** The last window is in front. Each names the one that holds it. */
  windows: { holder: number; props: Props }[];
  /** Texts that stand outside of a text element, which ends the app on a phone. */
  strayTexts: string[];
};

export const clean = (text: string) => text.replace(/\s+/g, ' ').trim();

/** All that can be seen on the component tree, in the order in which it is drawn. */
export function readTree(root: TreeNode | TreeNode[] | null): Tree {
  const tree: Tree = { parts: [], windows: [{ holder: 0, props: {} }], strayTexts: [] };

  function visit(node: TreeNode, around: { window: number; touched?: Props; isDead?: boolean }): string {
    const { type, props } = node;
    const place = { ...around };
    if (isHidden(props)) return '';
    if (type === 'Modal') {
      tree.windows.push({ holder: around.window, props });
      place.window = tree.windows.length - 1;
      place.isDead = false;
    }
    place.isDead ||= props.pointerEvents === 'none';
    const takesTouch = props.onResponderGrant ?? (type === 'Text' && props.onPress);
    if (takesTouch && props.pointerEvents !== 'box-none') place.touched = props;
    const part: Part = { type, props, text: '', name: '', window: place.window };
    if (!place.isDead) part.touched = place.touched;
    tree.parts.push(part);
    const isText = /Text$|TSpan$/.test(type);
    const texts = (node.children ?? []).map((child) => {
      if (typeof child !== 'string') return visit(child, place);
      if (!isText) tree.strayTexts.push(child);
      return child;
    });
    part.text = texts.join(isText ? '' : ' ');
    part.name = clean(String(props.accessibilityLabel ?? props['aria-label'] ?? part.text));
    return part.text;
  }

  for (const node of [root ?? []].flat()) visit(node, { window: 0 });
  return tree;
}

function isHidden(props: Props): boolean {
  const styles = [props.style].flat(Infinity) as ({ display?: string } | null | undefined)[];
  return (
    props['aria-hidden'] === true ||
    props.accessibilityElementsHidden === true ||
    styles.findLast((style) => style?.display)?.display === 'none'
  );
}
