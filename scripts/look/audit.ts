/**
 * Measures how well one screen can be read and pressed, and hands back counts with lists of what
 * falls short. `audit` is the source text of a function that runs at once inside the page and
 * returns a plain object in the shape of `Audit`; the compiler can't compare the two, so a key
 * changes in both. It first walks the text nodes for contrast and clipping, then probes the
 * controls with `elementFromPoint`. Nothing scrolls, so what lies outside the window or is covered
 * at its middle isn't judged. Backslashes are doubled because the page reads the string as code
 * once more.
 */
export type Audit = {
  /**
   * Counts text nodes, not elements: a sentence with one bold word in its middle makes three. A
   * text over a picture counts here too, but has no known ground and so can't become faint.
   */
  texts: number;
  /**
   * Ink that lets light through is mixed with its ground before the two are compared, and of a
   * gradient only the first colour counts. The limit is tested before rounding: rgb(119, 119, 119)
   * on white has 4.48, and is listed as 4.5.
   */
  faint: string[];
  /**
   * Leaves out controls marked as disabled, and those whose exact middle belongs to something
   * else, such as a sheet lying over them.
   */
  controls: number;
  /**
   * Sizes are felt out from the middle in steps of one, at most 22 each way, so 22 + 22 + 1 = 45
   * is the largest. Below 43 is listed, which leaves a point for rounding. Children that stick out
   * of the box add to the reach; a neighbour on top or the edge of the window ends it.
   */
  small: string[];
  /**
   * Four points are tried, each 4 inside the middle of an edge. A control gets one line at most,
   * naming the first neighbour found there; controls nested in one another don't rob each other.
   */
  robbed: string[];
  /**
   * Holds the whole text of the nearest block, once, however many text nodes it has. A line may
   * overflow by 1 and a clamped block by 2 before it counts: 121 wide in 120 passes, 122 doesn't.
   */
  cut: string[];
};

/**
 * Looks at what is visible on the page: texts below a contrast of 4.5 to 1 (3 to 1 for large ones), controls that a thumb
 * finds on less than 44 by 44 points, those that lose an edge to the reach of their neighbour, and texts that are cut off. (A text, since the names that tsx gives to functions
 * don't exist in the page.)
 */
export const audit = `(() => {
  const result = { texts: 0, faint: [], controls: 0, small: [], robbed: [], cut: [] };
  const view = { width: innerWidth, height: innerHeight };
  const inView = (box) => box.width > 1 && box.height > 1 && box.right > 0 && box.left < view.width && box.bottom > 0 && box.top < view.height;
  const at = (x, y) => (x >= 0 && y >= 0 && x < view.width && y < view.height ? document.elementFromPoint(x, y) : null);
  const isOnTop = (element, box) => {
    const hit = at(Math.min(Math.max((box.left + box.right) / 2, 1), view.width - 2), Math.min(Math.max((box.top + box.bottom) / 2, 1), view.height - 2));
    return !!hit && (element.contains(hit) || hit.contains(element));
  };
  const colour = (text) => { const m = text.match(/[\\d.]+/g); return m ? [+m[0], +m[1], +m[2], m[3] === undefined ? 1 : +m[3]] : null; };
  const over = (top, under) => top.slice(0, 3).map((part, i) => part * top[3] + under[i] * (1 - top[3])).concat(1);
  const light = (c) => { const [r, g, b] = c.slice(0, 3).map((part) => { const s = part / 255; return s <= 0.03928 ? s / 12.92 : ((s + 0.055) / 1.055) ** 2.4; }); return 0.2126 * r + 0.7152 * g + 0.0722 * b; };
  const ratio = (a, b) => { const [x, y] = [light(a), light(b)].sort((p, q) => q - p); return (x + 0.05) / (y + 0.05); };
  // The ground of a text: the colours behind it, down to the first one that covers; null over a picture.
  const groundOf = (element) => {
    const layers = [];
    for (let up = element; up; up = up.parentElement) {
      const style = getComputedStyle(up);
      const gradient = style.backgroundImage.startsWith('linear-gradient') && style.backgroundImage.match(/rgba?\\([^)]+\\)/);
      if (gradient) { layers.push(colour(gradient[0])); }
      else if (style.backgroundImage !== 'none') return null;
      else { const c = colour(style.backgroundColor); if (c && c[3] > 0) layers.push(c); }
      if (layers.at(-1)?.[3] === 1) break;
    }
    return layers.reverse().reduce((under, top) => over(top, under), [255, 255, 255, 1]);
  };

  const seen = new Set();
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const element = walker.currentNode.parentElement;
    const text = walker.currentNode.data.trim();
    if (!text || !element || ['SCRIPT', 'STYLE', 'NOSCRIPT'].includes(element.tagName) || !element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const box = element.getBoundingClientRect();
    if (!inView(box) || !isOnTop(element, box)) continue;
    const style = getComputedStyle(element);
    // Signs of the icon fonts.
    if (/[\\uE000-\\uF8FF]/.test(text) || text.codePointAt(0) > 0xF0000) continue;
    result.texts++;
    // A text of several sizes is cut as a whole.
    let whole = element;
    while (getComputedStyle(whole).display === 'inline' && whole.parentElement) whole = whole.parentElement;
    const cutting = getComputedStyle(whole);
    const isCut = (cutting.textOverflow === 'ellipsis' && whole.scrollWidth > whole.clientWidth + 1) || (cutting.webkitLineClamp !== 'none' && whole.scrollHeight > whole.clientHeight + 2);
    if (isCut && !seen.has(whole)) result.cut.push(whole.textContent.trim());
    seen.add(whole);
    const ground = groundOf(element);
    const ink = colour(style.color);
    if (!ground || !ink) continue;
    const isLarge = parseFloat(style.fontSize) >= 24 || (parseFloat(style.fontSize) >= 18.66 && +style.fontWeight >= 700);
    const contrast = ratio(over(ink, ground), ground);
    if (contrast < (isLarge ? 3 : 4.5)) result.faint.push(contrast.toFixed(1) + ' ' + style.color + ' on rgb(' + ground.slice(0, 3).map(Math.round) + ') ' + text.slice(0, 40));
  }

  for (const element of document.querySelectorAll('button, a[href], [role=button], [role=tab], [role=link], [role=checkbox], [role=radio], [role=switch], [role=menuitem]')) {
    if (element.getAttribute('aria-disabled') === 'true') continue;
    const box = element.getBoundingClientRect();
    const centre = [(box.left + box.right) / 2, (box.top + box.bottom) / 2];
    const isHit = (x, y) => { const hit = at(x, y); return !!hit && element.contains(hit); };
    if (!inView(box) || !isHit(...centre)) continue;
    result.controls++;
    const controlAt = (x, y) => at(x, y)?.closest('button, [role=button], [role=tab], [role=link], [role=checkbox], [role=radio], [role=switch]');
    const edges = [[box.left + 4, centre[1]], [box.right - 4, centre[1]], [centre[0], box.top + 4], [centre[0], box.bottom - 4]];
    const robber = edges.map(([x, y]) => controlAt(x, y)).find((other) => other && !element.contains(other) && !other.contains(element));
    const nameOf = (control) => (control.getAttribute('aria-label') || control.textContent || '').trim().slice(0, 40);
    if (robber) result.robbed.push(nameOf(element) + ' by ' + nameOf(robber));
    // How far from its middle a touch still counts, in each direction.
    const reach = (dx, dy) => { let step = 0; while (step < 22 && isHit(centre[0] + dx * (step + 1), centre[1] + dy * (step + 1))) step++; return step; };
    const [width, height] = [reach(-1, 0) + reach(1, 0) + 1, reach(0, -1) + reach(0, 1) + 1];
    if (Math.min(width, height) < 43) result.small.push(Math.round(width) + ' x ' + Math.round(height) + ' ' + nameOf(element));
  }
  return result;
})()`;
