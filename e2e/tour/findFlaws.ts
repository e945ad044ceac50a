/**
 * Finds visible layout problems, such as overlapping texts and covered controls. Runs inside the
 * page, so it cannot use anything from outside this function.
 */
export function findFlaws(onlyTornWords = false): string[] {
  const CONTROLS =
    'button, a[href], input, [role=button], [role=tab], [role=link], [role=switch], [role=checkbox], [role=radio]';
  /**
   * Matches words and amounts, which must fit into one line. Does not match addresses, codes and
   * names such as `currentBalance`, because these may be longer than a line.
   */
  const WORD = /(?<![^\s(])(\$[\d,.]+|(?!\p{L}*\p{Ll}\p{Lu})\p{L}+)(?![^\s).,:;!?])/gu;
  const AMOUNT = /\$[\d,]+(\.\d\d)?/;
  const PERIOD =
    /^(\d{4}|(Jan|Feb|Mar|Apr|May|June?|July?|Aug|Sept?|Oct|Nov|Dec)[a-z]*\.?( '?\d{1,4})?)$/;

  interface Box {
    left: number;
    right: number;
    top: number;
    bottom: number;
  }

  interface Mark extends Box {
    /**
     * The element that contains the text. For an icon, the control around it, or the `svg` or `img`
     * element if there is no control.
     */
    element: Element;
    icon?: Element;
    isLine?: boolean;
    name: string;
  }

  interface Surroundings {
    /**
     * The area in which the content is visible now, and the area in which it can be visible after
     * scrolling.
     */
    view: Box;
    reach: Box;
    /**
     * The distances in px by which the content can be scrolled up and down, and the outermost
     * element that scrolls it.
     */
    above: number;
    below: number;
    scroller?: Element;
    colour: string;
  }

  const flaws = new Set<string>();
  const marks: Mark[] = [];
  const range = document.createRange();

  const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  const covers = ({ backgroundColor, backgroundImage }: CSSStyleDeclaration) => {
    const [, , , alpha = '1'] = backgroundColor.match(/[\d.]+/g) ?? [];
    return Number(alpha) > 0.9 || backgroundImage !== 'none';
  };

  const overlapOf = (one: Box, other: Box): Box => ({
    left: Math.max(one.left, other.left),
    right: Math.min(one.right, other.right),
    top: Math.max(one.top, other.top),
    bottom: Math.min(one.bottom, other.bottom),
  });
  const screen = { left: 0, right: innerWidth, top: 0, bottom: innerHeight };
  const everywhere = { left: -Infinity, right: Infinity, top: -Infinity, bottom: Infinity };

  const known = new Map<Element, Surroundings>();
  function surroundingsOf(element: Element | null): Surroundings {
    if (!element) return { view: screen, reach: everywhere, above: 0, below: 0, colour: '' };
    const answer = known.get(element);
    if (answer) return answer;
    const own = { ...surroundingsOf(element.parentElement) };
    const style = getComputedStyle(element);
    const { overflowX, overflowY, backgroundColor, backgroundImage } = style;
    if (overflowX !== 'visible' || overflowY !== 'visible') {
      const box = element.getBoundingClientRect();
      own.view = overlapOf(own.view, box);
      // Ignores cuts at the edge of the screen, because they show users that the content continues
      // there.
      const left = box.left > 0 ? box.left : -Infinity;
      const right = box.right < innerWidth ? box.right : Infinity;
      own.reach = overlapOf(own.reach, { left, right, top: box.top, bottom: box.bottom });
      if (scrolls(overflowX)) Object.assign(own.reach, { left: -Infinity, right: Infinity });
      if (scrolls(overflowY)) Object.assign(own.reach, { top: -Infinity, bottom: Infinity });
      const rest = element.scrollHeight - element.clientHeight;
      if (scrolls(overflowY) && rest > 1) {
        own.above += element.scrollTop;
        own.below += rest - element.scrollTop;
        own.scroller ??= element;
      }
    }
    if (covers(style)) own.colour = backgroundImage === 'none' ? backgroundColor : '';
    known.set(element, own);
    return own;
  }

  const isInFront = (element: Element) =>
    !element.closest('[inert]') &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  /**
   * Returns whether an area is empty, or lies to the left or right of the screen. Areas above or
   * below the screen do not count, because the user can scroll to them.
   */
  const isBeside = ({ left, right, top, bottom }: DOMRect) =>
    right <= 0 || left >= innerWidth || top === bottom;

  /**
   * Returns whether the edge of a scrolling chart cuts off a part of a column. `label` is the month
   * or year below the column.
   */
  function isColumnCut(label: Element): boolean {
    let scroller = label.parentElement;
    while (
      scroller &&
      !(
        scroller.scrollWidth > scroller.clientWidth + 1 &&
        scrolls(getComputedStyle(scroller).overflowX)
      )
    )
      scroller = scroller.parentElement;
    if (!scroller) return false;
    const edges = scroller.getBoundingClientRect();
    // A chart as wide as the screen may cut off a column, because this shows users that they can
    // scroll.
    if (edges.width >= innerWidth) return false;
    let column = label;
    for (let outer = label; outer !== scroller; outer = outer.parentElement!) {
      if (outer.clientWidth < scroller.clientWidth / 2) column = outer;
      else break;
    }
    const { left, right } = column.getBoundingClientRect();
    return [edges.left, edges.right].some((edge) => left < edge - 2 && right > edge + 2);
  }

  const isWithin = ({ left, right }: Box, box: Box) =>
    left >= box.left - 1 && right <= box.right + 1;
  const rectOf = (text: Node, from: number, to: number) => {
    range.setStart(text, from);
    range.setEnd(text, to);
    return range.getBoundingClientRect();
  };

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const element = node.parentElement!;
    const content = node.textContent!;
    const text = content.trim();
    if (!text || !isInFront(element)) continue;
    const whole = rectOf(node, content.search(/\S/), content.trimEnd().length);
    if (isBeside(whole)) continue;
    const { view, reach } = surroundingsOf(element);
    // Skips texts for screen readers. The area in which they are visible is less than two pixels
    // wide.
    if (view.right - view.left < 2) continue;
    const lines = [...range.getClientRects()];
    for (const { left, right, top, bottom, height } of lines) {
      // Leaves out the empty space that fonts include above and below the letters.
      const letters = { top: top + height * 0.25, bottom: bottom - height * 0.2 };
      marks.push({ element, name: text, left, right, ...letters });
      const isHalved = [reach.top, reach.bottom].some(
        (edge) => letters.top < edge - 2 && letters.bottom > edge + 2,
      );
      if (isHalved) flaws.add(`Cut off: ${text}`);
    }
    const amount = AMOUNT.exec(content);
    // Names may be shortened with dots, but amounts may not.
    const endsInDots = getComputedStyle(element).textOverflow === 'ellipsis';
    if (lines.length > 1) {
      for (const { 0: word, index } of content.matchAll(WORD)) {
        const place = rectOf(node, index, index + word.length);
        if (range.getClientRects().length > 1 && place.height > lines[0]!.height * 1.5)
          flaws.add(`Torn in two: ${word} in ${text}`);
        else if ((amount || !endsInDots) && !isWithin(place, reach)) flaws.add(`Cut off: ${text}`);
      }
    } else if (amount) {
      const place = rectOf(node, amount.index, amount.index + amount[0].length);
      if (!isWithin(place, reach)) flaws.add(`Cut off: ${text}`);
    } else if (!endsInDots && !isWithin(whole, reach)) flaws.add(`Cut off: ${text}`);
    if (PERIOD.test(text) && isColumnCut(element))
      flaws.add(`The edge of the chart cuts through ${text}`);
  }

  if (onlyTornWords) return [...flaws].filter((flaw) => flaw.startsWith('Torn in two'));

  const nameOf = (control: Element) =>
    control.getAttribute('aria-label') ?? control.textContent ?? '';
  const controls = [...document.querySelectorAll(CONTROLS)].filter(
    (control) =>
      !control.closest('[aria-hidden=true]') &&
      isInFront(control) &&
      !isBeside(control.getBoundingClientRect()),
  );
  for (const field of controls) {
    if (!(field instanceof HTMLInputElement) || !/\d/.test(field.value)) continue;
    if (field.scrollWidth > field.clientWidth + 1)
      flaws.add(`Cut off: ${field.value} in ${nameOf(field)}`);
  }

  for (const icon of document.querySelectorAll('svg, img, line')) {
    const { left, right, top, bottom, width, height } = icon.getBoundingClientRect();
    const isLine = width > 48 && height < 3;
    if ((width > 48 && !isLine) || !width || !isInFront(icon)) continue;
    const control = icon.closest(CONTROLS);
    const name = isLine ? 'a line' : control ? `the icon of ${nameOf(control)}` : 'an icon';
    // Makes the area of an icon smaller, because most icons have empty edges. Makes the area of a
    // line larger, because a line must not even touch a text.
    const rim = isLine ? -2 : height * 0.15;
    marks.push({
      element: control ?? icon.closest('svg, img')!,
      icon,
      isLine,
      name,
      left: left + width * 0.15,
      right: right - width * 0.15,
      top: top + rim,
      bottom: bottom - rim,
    });
  }

  const isFree = (control: Element, top: Element | null | undefined) =>
    !top ||
    top.contains(control) ||
    (surroundingsOf(control.parentElement).scroller ?? control).contains(top);
  /**
   * Controls that another element may cover after the user has scrolled to the end or the start of
   * the page. `left` and `top` are the control's center after scrolling.
   */
  const suspects = controls.flatMap((control) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    // Skips large controls such as a dialog's background, which the dialog covers on purpose.
    if (height > innerHeight / 2) return [];
    const { above, below } = surroundingsOf(control.parentElement);
    const [left, end, start] = [x + width / 2, y + height / 2 - below, y + height / 2 + above];
    return [...(end > innerHeight / 2 ? [end] : []), ...(start < innerHeight / 2 ? [start] : [])]
      .filter((top) => !isFree(control, document.elementFromPoint(left, top)))
      .map((top) => ({ control, left, top }));
  });

  const sheet = new CSSStyleSheet();
  const placeIn = (pile: Element[], element: Element) =>
    pile.findIndex((piled) => piled === element || element.contains(piled));
  /**
   * Returns all elements at a point, topmost first. Includes the elements in `wanted` even if CSS
   * makes presses pass through them.
   */
  function pileAt(x: number, y: number, wanted: Element[]): Element[] {
    const pile = document.elementsFromPoint(x, y);
    const isWhole = wanted.every((element) => placeIn(pile, element) >= 0);
    if (isWhole || document.adoptedStyleSheets.includes(sheet)) return pile;
    sheet.replaceSync('* { pointer-events: auto !important }');
    document.adoptedStyleSheets.push(sheet);
    return document.elementsFromPoint(x, y);
  }
  const hides = (element: Element) =>
    element.matches('img, canvas') ||
    (element instanceof SVGGeometryElement && getComputedStyle(element).fill !== 'none') ||
    covers(getComputedStyle(element));

  for (const { control, left, top } of suspects) {
    const upper = pileAt(left, top, [control]).find(
      (piled) => control.contains(piled) || hides(piled),
    );
    if (!isFree(control, upper)) flaws.add(`Covered: ${nameOf(control)}`);
  }

  const shown = marks
    .map((mark) => {
      const { view } = surroundingsOf(mark.icon?.parentElement ?? mark.element);
      return { ...mark, ...overlapOf(mark, view) };
    })
    .filter(({ left, right, top, bottom }) => right > left && bottom > top)
    .toSorted((one, other) => one.top - other.top);
  for (const [index, one] of shown.entries()) {
    for (const other of shown.slice(index + 1)) {
      if (other.top > one.bottom - 2) break;
      const left = Math.max(one.left, other.left);
      const right = Math.min(one.right, other.right);
      const bottom = Math.min(one.bottom, other.bottom);
      if (right - left < 3 || bottom - other.top < 3 || one.element === other.element) continue;
      if (one.icon && other.icon) continue;
      // Skips a text and an icon in the same control, because they may overlap on purpose.
      const [control, next] = [one, other].map(({ element }) => element.closest(CONTROLS));
      if ((one.icon ?? other.icon) && control && control === next) continue;
      const both = [one, other];
      const elements = both.map(({ element }) => element);
      const pile = pileAt((left + right) / 2, (other.top + bottom) / 2, elements);
      // For a line, uses the position of the element that contains the line. Otherwise, a shape in
      // front of the line would be mistaken for the line.
      const places = both.map(({ element, isLine }) =>
        isLine ? pile.indexOf(element) : placeIn(pile, element),
      );
      const [upper = -1, lower = -1] = places.toSorted((first, second) => first - second);
      if (upper < 0 || pile.slice(upper, lower).some(hides)) continue;
      flaws.add(`Over each other: ${one.name} | ${other.name}`);
    }
  }

  // Returns the colors of a text or an icon, to compare them with the background color. Contrast
  // checkers do not report equal colors, because they treat such a text as hidden.
  const inkOf = ({ element, icon }: Mark) =>
    icon
      ? [...icon.querySelectorAll('path, circle, rect, line')]
          .map((shape) => getComputedStyle(shape))
          .flatMap(({ fill, stroke }) => [fill, stroke].filter((paint) => paint !== 'none'))
      : [getComputedStyle(element).color];
  for (const mark of shown) {
    const { element, icon, isLine, name, left, right, top, bottom } = mark;
    const { colour } = surroundingsOf(icon ?? element);
    // Skips everything whose color differs from the background, and icons outside of controls
    // (`element === icon`), which may be only decoration.
    if (
      icon?.matches('img') ||
      element === icon ||
      isLine ||
      inkOf(mark).some((ink) => ink !== colour)
    )
      continue;
    const pile = pileAt((left + right) / 2, (top + bottom) / 2, [element]);
    const place = placeIn(pile, element);
    const ground = place < 0 ? undefined : pile.slice(place).find(hides);
    if (ground && getComputedStyle(ground).backgroundColor === colour)
      flaws.add(`In the color of its background: ${name}`);
  }

  document.adoptedStyleSheets = document.adoptedStyleSheets.filter((other) => other !== sheet);
  return [...flaws].map((flaw) => flaw.slice(0, 200));
}
