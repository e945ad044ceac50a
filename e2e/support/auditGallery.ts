/**
 * The problems that were found. Each description begins with the place in the gallery, such as
 * `Text, styles`.
 */
export interface Findings {
  /**
   * Texts that are cut off, extend beyond the button or card behind them, or break inside a word.
   */
  texts: string[];
  /** Pairs of texts that overlap. */
  overlaps: string[];
  /** Controls that are too small for a finger. */
  targets: string[];
}

/**
 * Finds texts that are cut off or overlap, and controls that are too small. Runs inside the page,
 * so it cannot use anything from outside this function.
 */
export function auditGallery(): Findings {
  const SMALLEST_TARGET = 44;
  /**
   * The smallest height of a link in a text or in small print, in pixels. Such links are only as
   * high as their line.
   */
  const SMALLEST_TEXT_LINK = 24;
  /** Controls may be too small by this many pixels, because layout positions can be fractions. */
  const ROUNDING = 0.6;

  interface Area {
    left: number;
    top: number;
    right: number;
    bottom: number;
  }
  interface Line extends Area {
    element: Element;
    text: string;
  }

  const findings: Findings = { texts: [], overlaps: [], targets: [] };

  const families = document.querySelector('[data-testid^="gallery-"]')?.parentElement;
  /** The element that scrolls the whole gallery. */
  let page = families;
  while (page && !/auto|scroll/.test(getComputedStyle(page).overflowY)) page = page.parentElement;

  const isHidden = (element: Element) =>
    !element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  function placeOf(element: Element): string {
    const family = element.closest('[data-testid^="gallery-"]');
    let variant: Element | null = element;
    while (variant && variant.parentElement !== family) variant = variant.parentElement;
    const name = family?.getAttribute('data-testid')?.slice('gallery-'.length);
    return `${name ?? 'Page'}, ${variant?.firstElementChild?.textContent ?? 'top'}`;
  }

  /**
   * Returns the part of `area` that `element` and its containers do not cut off. With `canScroll`,
   * parts that the user can scroll to count as visible.
   */
  function cut(element: Element | null, area: Area, canScroll: boolean): Area {
    const shown = { ...area };
    let isCutInWidth = true;
    let isCutInHeight = true;
    for (let outer = element; outer; outer = outer.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(outer);
      if (overflowX === 'visible' && overflowY === 'visible') continue;
      if (canScroll && /auto|scroll/.test(overflowX)) isCutInWidth = false;
      if ((canScroll || outer === page) && /auto|scroll/.test(overflowY)) isCutInHeight = false;
      const box = outer.getBoundingClientRect();
      if (isCutInWidth && overflowX !== 'visible') {
        shown.left = Math.max(shown.left, box.left);
        shown.right = Math.min(shown.right, box.right);
      }
      if (isCutInHeight && overflowY !== 'visible') {
        shown.top = Math.max(shown.top, box.top);
        shown.bottom = Math.min(shown.bottom, box.bottom);
      }
    }
    return shown;
  }

  const widthOf = (area: Area) => Math.max(0, area.right - area.left);
  const heightOf = (area: Area) => Math.max(0, area.bottom - area.top);

  function isTorn(node: Node, text: string): boolean {
    const range = document.createRange();
    return [...text.matchAll(/[\p{L}\p{N}]{2,}/gu)].some(({ 0: word, index }) => {
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1;
    });
  }

  /** Returns the area of the surface behind a text, such as a button or a card. */
  function surfaceOf(element: Element): Area | undefined {
    for (
      let outer: Element | null = element;
      outer && outer !== page;
      outer = outer.parentElement
    ) {
      const { backgroundColor, backgroundImage } = getComputedStyle(outer);
      const isPainted = !/^rgba\(.*, 0\)$/.test(backgroundColor) || backgroundImage !== 'none';
      if (isPainted) return outer.getBoundingClientRect();
    }
    return undefined;
  }

  function auditText(node: Text, element: Element): Line[] {
    const text = node.data;
    const style = getComputedStyle(element);
    const size = parseFloat(style.fontSize);
    const endsInDots = style.textOverflow === 'ellipsis' || style.webkitLineClamp !== 'none';
    const report = (problem: string) =>
      findings.texts.push(`${placeOf(element)}: "${text.slice(0, 40)}" ${problem}`);

    if (isTorn(node, text)) report('is torn inside a word');
    const surface = surfaceOf(element);
    const range = document.createRange();
    range.selectNodeContents(node);
    const lines: Line[] = [];
    const rows = [...range.getClientRects()];
    // The width of the invisible space at the end of a wrapped line, which may extend beyond its
    // container.
    const hanging = rows.length > 1 ? size * 0.3 : 0;
    for (const { left, right, top, bottom } of rows) {
      // Leaves out the empty space that fonts include above and below the letters.
      const letters = { left, right, top: top + size * 0.22, bottom: bottom - size * 0.06 };
      const shown = cut(element, letters, true);
      const isLeftOut = endsInDots && heightOf(shown) === 0;
      const lostWidth = widthOf(letters) - widthOf(shown);
      const lostHeight = heightOf(letters) - heightOf(shown);
      // A shortened text must still show a few letters.
      const isTooShort = !endsInDots || widthOf(shown) < size * 2;
      if (!isLeftOut && lostHeight > 1)
        report(`is cut off by ${lostHeight.toFixed(1)} px in height`);
      if (!isLeftOut && lostWidth > 1 + hanging && isTooShort)
        report(`is cut off by ${lostWidth.toFixed(1)} px in width`);
      const seen = cut(element, letters, false);
      const isOutside =
        surface &&
        widthOf(seen) * heightOf(seen) > 0 &&
        (seen.left < surface.left - 1 ||
          seen.right > surface.right + 1 ||
          seen.top < surface.top - 1 ||
          seen.bottom > surface.bottom + 1);
      if (isOutside) report('extends beyond its surface');
      lines.push({ element, text, ...seen });
    }
    return lines;
  }

  const lines: Line[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const element = node.parentElement;
    if (!element || !node.textContent?.trim() || isHidden(element)) continue;
    lines.push(...auditText(node as Text, element));
  }
  for (const field of document.querySelectorAll<HTMLInputElement>('input, textarea')) {
    const text = field.value || field.placeholder;
    if (!text || isHidden(field)) continue;
    const size = parseFloat(getComputedStyle(field).fontSize);
    if (field.clientHeight < size * 1.15) {
      findings.texts.push(`${placeOf(field)}: "${text}" is higher than its field`);
    }
    const { left, right, top, bottom } = field.getBoundingClientRect();
    const middle = (top + bottom) / 2;
    const letters = { left, right, top: middle - size * 0.4, bottom: middle + size * 0.4 };
    if (field.tagName === 'INPUT') {
      lines.push({ element: field, text, ...cut(field, letters, false) });
    }
  }

  const visible = lines.filter((line) => widthOf(line) > 0 && heightOf(line) > 0);
  visible.sort((one, other) => one.top - other.top);
  for (const [index, one] of visible.entries()) {
    for (const other of visible.slice(index + 1)) {
      if (other.top >= one.bottom) break;
      const width = Math.min(one.right, other.right) - Math.max(one.left, other.left);
      const height = Math.min(one.bottom, other.bottom) - other.top;
      if (one.element === other.element || width <= 2 || height <= 2) continue;
      findings.overlaps.push(
        `${placeOf(one.element)}: "${one.text.slice(0, 30)}" and "${other.text.slice(0, 30)}"`,
      );
    }
  }

  const CONTROLS =
    'a[href], button, input, textarea, [tabindex="0"], [role=button], [role=link], ' +
    '[role=checkbox], [role=radio], [role=switch], [role=slider], [role=tab], [role=combobox]';
  for (const control of document.querySelectorAll(CONTROLS)) {
    if (isHidden(control) || control.matches('[aria-disabled=true], :disabled')) continue;
    // Measures the frame of a text field, because a press anywhere on the frame focuses the field.
    const isTextBox = control.matches('input, textarea');
    const target = (isTextBox && control.closest('[tabindex="-1"]')) || control;
    // Includes the control's children, because a larger child may catch the presses next to the
    // control.
    const areas = [target, ...target.children].map((element) => element.getBoundingClientRect());
    const area = cut(
      target.parentElement,
      {
        left: Math.min(...areas.map(({ left }) => left)),
        right: Math.max(...areas.map(({ right }) => right)),
        top: Math.min(...areas.map(({ top }) => top)),
        bottom: Math.max(...areas.map(({ bottom }) => bottom)),
      },
      true,
    );
    const isTextLink = [...control.querySelectorAll('*')].some((element) =>
      getComputedStyle(element).textDecorationLine.includes('underline'),
    );
    const smallest = (isTextLink ? SMALLEST_TEXT_LINK : SMALLEST_TARGET) - ROUNDING;
    if (widthOf(area) >= smallest && heightOf(area) >= smallest) continue;
    const name = control.getAttribute('aria-label') ?? control.textContent ?? '';
    const size = `${widthOf(area).toFixed(0)} × ${heightOf(area).toFixed(0)}`;
    findings.targets.push(`${placeOf(control)}: "${name.slice(0, 40)}" is ${size} px`);
  }
  return findings;
}
