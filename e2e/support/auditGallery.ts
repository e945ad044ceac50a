/** What a walk over the page found, each with the place that it stands in. */
export interface Findings {
  clippedTexts: string[];
  overlappingTexts: string[];
  smallTargets: string[];
}

/**
 * Runs inside the page: measures what a person would see and touch. It may use nothing from
 * outside itself.
 */
export function auditGallery(): Findings {
  const MINIMUM_TARGET = 44;
  /** Layout rounds to fractions of a pixel. */
  const ROUNDING = 0.6;
  const found: Findings = { clippedTexts: [], overlappingTexts: [], smallTargets: [] };

  interface Area {
    left: number;
    top: number;
    right: number;
    bottom: number;
  }

  const isHidden = (element: Element) =>
    !element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  const placeOf = (element: Element) => {
    const family = element.closest('[data-testid^="gallery-"]');
    let variant: Element | null = element;
    while (variant && variant.parentElement !== family) variant = variant.parentElement;
    const name = variant?.firstElementChild?.textContent ?? '';
    return `${family?.getAttribute('data-testid')?.slice('gallery-'.length) ?? 'page'} / ${name}`;
  };

  /** The part of an area that is left after all that cut it off; what scrolls cuts nothing off. */
  function cut(element: Element, area: Area): Area {
    const left = { ...area };
    let x = true;
    let y = true;
    for (let outer: Element | null = element; outer && (x || y); outer = outer.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(outer);
      const box = outer.getBoundingClientRect();
      if (x && /auto|scroll/.test(overflowX)) x = false;
      if (y && /auto|scroll/.test(overflowY)) y = false;
      if (x && overflowX !== 'visible') {
        left.left = Math.max(left.left, box.left);
        left.right = Math.min(left.right, box.right);
      }
      if (y && overflowY !== 'visible') {
        left.top = Math.max(left.top, box.top);
        left.bottom = Math.min(left.bottom, box.bottom);
      }
    }
    return left;
  }

  interface Line extends Area {
    element: Element;
    text: string;
  }
  const lines: Line[] = [];

  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const element = node.parentElement;
    const text = node.textContent?.trim();
    if (!element || !text || /^(SCRIPT|STYLE|NOSCRIPT)$/.test(element.tagName)) continue;
    if (isHidden(element)) continue;
    const style = getComputedStyle(element);
    const size = parseFloat(style.fontSize);
    const range = document.createRange();
    range.selectNodeContents(node);
    const isShortened =
      style.textOverflow === 'ellipsis' || !/^(none|)$/.test(style.webkitLineClamp);
    for (const box of range.getClientRects()) {
      if (box.width < 1) continue;
      // Fonts reserve room above and below their letters.
      const letters = {
        left: box.left,
        right: box.right,
        top: box.top + size * 0.22,
        bottom: box.bottom - size * 0.06,
      };
      const shown = cut(element, letters);
      const lost = {
        x: letters.right - letters.left - (shown.right - shown.left),
        y: letters.bottom - letters.top - (shown.bottom - shown.top),
      };
      if (shown.bottom - shown.top > 0) lines.push({ element, text, ...shown });
      const isOut = isShortened ? shown.right - shown.left < size * 2 && lost.x > 1 : lost.x > 1;
      const isLineLeftOut = isShortened && shown.bottom <= shown.top;
      if (isOut || (lost.y > 1 && !isLineLeftOut)) {
        found.clippedTexts.push(
          `${placeOf(element)}: "${text.slice(0, 40)}" loses ${lost.x.toFixed(1)} × ${lost.y.toFixed(1)} px`,
        );
      }
    }
  }

  for (const [index, one] of lines.entries()) {
    for (const other of lines.slice(index + 1, index + 40)) {
      if (one.element === other.element) continue;
      const width = Math.min(one.right, other.right) - Math.max(one.left, other.left);
      const height = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
      if (width > 2 && height > 2) {
        found.overlappingTexts.push(
          `${placeOf(one.element)}: "${one.text.slice(0, 30)}" and "${other.text.slice(0, 30)}"`,
        );
      }
    }
  }

  const CONTROLS =
    'a, button, input, textarea, select, [tabindex="0"], [role=button], [role=link], ' +
    '[role=checkbox], [role=radio], [role=switch], [role=slider], [role=tab], [role=combobox]';
  for (const control of document.querySelectorAll(CONTROLS)) {
    if (isHidden(control)) continue;
    const areas = [control, ...control.children].map((element) => element.getBoundingClientRect());
    const left = Math.min(...areas.map((area) => area.left));
    const right = Math.max(...areas.map((area) => area.right));
    const top = Math.min(...areas.map((area) => area.top));
    const bottom = Math.max(...areas.map((area) => area.bottom));
    const target = cut(control.parentElement ?? control, { left, right, top, bottom });
    const width = target.right - target.left + ROUNDING;
    const height = target.bottom - target.top + ROUNDING;
    if (width >= MINIMUM_TARGET && height >= MINIMUM_TARGET) continue;
    const name = control.getAttribute('aria-label') ?? control.textContent ?? '';
    found.smallTargets.push(
      `${placeOf(control)}: ${control.getAttribute('role') ?? control.tagName} "${name.slice(0, 40)}" ${width.toFixed(0)} × ${height.toFixed(0)}`,
    );
  }
  return found;
}
