/**
 * What anyone sees to be wrong with the layout in front: texts over each other or over a button's
 * icon, amounts and words that are cut, charts that rest in the middle of a bar, toasts over
 * buttons. It runs inside the page, so it may use nothing from outside itself.
 */
export function findFlaws(): string[] {
  const CONTROLS =
    'button, a[href], input, [role=button], [role=tab], [role=link], [role=switch], [role=checkbox], [role=radio]';
  /** Addresses and numbers of letters may be as long as they like. */
  const WORD = /(?<![^\s(])(\$[\d,.]+|\p{L}+)(?![^\s).,:;!?])/gu;
  const AMOUNT = /\$[\d,]+(\.\d\d)?/;
  const PERIOD =
    /^(\d{4}|(Jan|Feb|Mar|Apr|May|June?|July?|Aug|Sept?|Oct|Nov|Dec)[a-z]*\.?( '?\d{1,4})?)$/;

  interface Mark {
    element: Element;
    name: string;
    left: number;
    right: number;
    top: number;
    bottom: number;
  }

  const flaws = new Set<string>();
  const marks: Mark[] = [];
  const range = document.createRange();

  const isInFront = (element: Element) =>
    !element.closest('[inert]') &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const isOnScreen = ({ left, right, top, bottom }: DOMRect) =>
    right > 0 && left < innerWidth && bottom > 0 && top < innerHeight;
  const linesOf = (text: Node, from: number, to: number) => {
    range.setStart(text, from);
    range.setEnd(text, to);
    return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size;
  };

  function findScroller(element: Element): Element | undefined {
    for (let outer = element.parentElement; outer; outer = outer.parentElement) {
      const isWider = outer.scrollWidth > outer.clientWidth + 1;
      if (isWider && /auto|scroll/.test(getComputedStyle(outer).overflowX)) return outer;
    }
    return undefined;
  }

  function canScrollDown(element: Element): boolean {
    for (let outer = element.parentElement; outer; outer = outer.parentElement) {
      const isHigher = outer.scrollHeight > outer.clientHeight + 1;
      if (isHigher && /auto|scroll/.test(getComputedStyle(outer).overflowY)) return true;
    }
    return false;
  }

  function isCut(element: Element, { left, right }: DOMRect): boolean {
    for (let outer: Element | null = element; outer; outer = outer.parentElement) {
      const { overflowX } = getComputedStyle(outer);
      // What lies outside can be scrolled to.
      if (/auto|scroll/.test(overflowX)) return false;
      const box = outer.getBoundingClientRect();
      if (overflowX !== 'visible' && (left < box.left - 1 || right > box.right + 1)) return true;
    }
    return false;
  }

  /** A chart's column, known by the month or year under it, that the chart's edge cuts in two. */
  function isColumnCut(label: Element): boolean {
    const scroller = findScroller(label);
    if (!scroller) return false;
    const edges = scroller.getBoundingClientRect();
    // A strip from one side of the screen to the other shows by a cut box that it goes on.
    if (edges.width >= innerWidth) return false;
    let column = label;
    for (let outer = label; outer !== scroller; outer = outer.parentElement!) {
      if (outer.clientWidth < scroller.clientWidth / 2) column = outer;
      else break;
    }
    const { left, right } = column.getBoundingClientRect();
    return [edges.left, edges.right].some((edge) => left < edge - 2 && right > edge + 2);
  }

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const element = node.parentElement!;
    const text = node.textContent!.trim();
    if (!text || !isInFront(element)) continue;
    range.setStart(node, node.textContent!.search(/\S/));
    range.setEnd(node, node.textContent!.trimEnd().length);
    const whole = range.getBoundingClientRect();
    if (!isOnScreen(whole)) continue;
    const lines = [...range.getClientRects()];
    const isWrapped = lines.length > 1;
    for (const { left, right, top, bottom, height } of lines) {
      // Fonts keep room above and below their letters.
      const letters = { top: top + height * 0.25, bottom: bottom - height * 0.2 };
      marks.push({ element, name: text, left, right, ...letters });
    }
    for (const { 0: word, index } of isWrapped ? node.textContent!.matchAll(WORD) : []) {
      if (linesOf(node, index, index + word.length) > 1)
        flaws.add(`Torn in two: ${word} in ${text}`);
    }
    const amount = AMOUNT.exec(node.textContent!);
    // Names may end in dots, amounts may not.
    const endsInDots = getComputedStyle(element).textOverflow === 'ellipsis';
    if (amount) {
      range.setStart(node, amount.index);
      range.setEnd(node, amount.index + amount[0].length);
    }
    const needed = amount ? range.getBoundingClientRect() : whole;
    // The blanks at the ends of wrapped lines may reach out of their box.
    if ((amount || !(endsInDots || isWrapped)) && isCut(element, needed))
      flaws.add(`Cut off: ${text}`);
    if (PERIOD.test(text) && isColumnCut(element))
      flaws.add(`The chart rests in the middle of ${text}`);
  }

  const controls = [...document.querySelectorAll(CONTROLS)].filter(
    (control) => isInFront(control) && isOnScreen(control.getBoundingClientRect()),
  );
  for (const control of controls) {
    const name = control.getAttribute('aria-label') ?? control.textContent ?? '';
    if (control instanceof HTMLInputElement) {
      if (/^\$?[\d,.]+$/.test(control.value) && control.scrollWidth > control.clientWidth + 1)
        flaws.add(`Cut off: ${control.value} in ${name}`);
      continue;
    }
    for (const icon of control.querySelectorAll('svg, img')) {
      const { left, right, top, bottom, width, height } = icon.getBoundingClientRect();
      if (width > 48) continue;
      const drawn = { left: left + width * 0.15, right: right - width * 0.15 };
      const drawnHeight = { top: top + height * 0.15, bottom: bottom - height * 0.15 };
      marks.push({ element: icon, name: `the icon of ${name}`, ...drawn, ...drawnHeight });
    }
  }

  // What lets presses through is found at its place, too.
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('* { pointer-events: auto !important }');
  document.adoptedStyleSheets.push(sheet);

  const covers = (element: Element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const [, , , alpha = '1'] = backgroundColor.match(/[\d.]+/g) ?? [];
    return Number(alpha) > 0.9 || backgroundImage !== 'none' || element.matches('img, canvas');
  };

  marks.sort((one, other) => one.top - other.top);
  for (const [index, one] of marks.entries()) {
    for (let next = index + 1; next < marks.length; next++) {
      const other = marks[next]!;
      if (other.top > one.bottom - 2) break;
      const left = Math.max(one.left, other.left);
      const right = Math.min(one.right, other.right);
      const bottom = Math.min(one.bottom, other.bottom);
      if (right - left < 3 || bottom - other.top < 3 || one.element === other.element) continue;
      const isIcon = [one, other].map(({ element }) => element.matches('svg, img'));
      const control = one.element.closest(CONTROLS);
      if (isIcon[0] && isIcon[1]) continue;
      if ((isIcon[0] || isIcon[1]) && control === other.element.closest(CONTROLS)) continue;
      const pile = document.elementsFromPoint((left + right) / 2, (other.top + bottom) / 2);
      const places = [one, other].map(({ element }) =>
        pile.findIndex((piled) => piled === element || element.contains(piled)),
      );
      const [upper = -1, lower = -1] = places.toSorted((first, second) => first - second);
      if (upper < 0 || pile.slice(upper, lower).some(covers)) continue;
      flaws.add(`Over each other: ${one.name} | ${other.name}`);
    }
  }

  if (document.querySelector('[data-testid=toast]')) {
    for (const control of controls) {
      const { x, y, width, height } = control.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      const toast = top?.closest('[data-testid=toast]');
      if (toast && !toast.contains(control) && !canScrollDown(control))
        flaws.add(`Under a toast: ${control.getAttribute('aria-label') ?? control.textContent}`);
    }
  }

  document.adoptedStyleSheets.pop();
  return [...flaws].map((flaw) => flaw.slice(0, 200));
}
