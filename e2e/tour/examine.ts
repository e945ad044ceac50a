export interface Sight {
  /** The names of the open routes, from the outermost navigator to the visible screen. */
  routes: string[];
  /**
   * The visible text outside the tab bar. The tab bar appears early, so its text does not show that
   * the page has loaded.
   */
  text: string;
  hasPicture: boolean;
  loaders: string[];
  overflow: string[];
}

/**
 * Reads what is on the screen. Runs inside the page, so it cannot use anything from outside this
 * function.
 */
export function examine(): Sight {
  interface State {
    index?: number;
    routes: { name: string; state?: State }[];
  }
  const routes: string[] = [];
  const root = window.toured?.navigationRefs.root?.current;
  let state = root?.isReady() ? (root.getRootState() as State | undefined) : undefined;
  while (state) {
    const route = state.routes[state.index ?? 0];
    if (route) routes.push(route.name);
    state = route?.state;
  }

  const known = new Map<Element, boolean>();
  /**
   * Returns whether the content of an element can be visible. Stores the results, because many
   * texts share the same outer elements.
   */
  function isOpen(element: Element | null): boolean {
    if (!element) return true;
    let answer = known.get(element);
    if (answer === undefined) {
      answer =
        isOpen(element.parentElement) &&
        !element.matches('[inert]') &&
        (element.clientHeight > 0 || getComputedStyle(element).overflowY === 'visible');
      known.set(element, answer);
    }
    return answer;
  }

  function isInFront(element: Element): boolean {
    if (!isOpen(element.parentElement) || element.matches('[inert]')) return false;
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const { left, right, top, bottom } = element.getBoundingClientRect();
    return right > 0 && left < innerWidth && bottom > 0 && top < innerHeight && bottom > top;
  }

  /**
   * Returns whether an element may extend beyond the screen's edge, because it scrolls sideways,
   * slides in or ends in dots.
   */
  function slides(element: Element): boolean {
    for (let outer: Element | null = element; outer; outer = outer.parentElement) {
      const { overflowX, transform, textOverflow } = getComputedStyle(outer);
      if (/auto|scroll/.test(overflowX) || textOverflow === 'ellipsis') return true;
      if (transform !== 'none' && !new DOMMatrix(transform).isIdentity) return true;
    }
    return false;
  }

  const texts: string[] = [];
  const overflow: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const text = node.textContent?.trim();
    if (!text || !node.parentElement || !isInFront(node.parentElement)) continue;
    if (!node.parentElement.closest('[data-testid=tab_bar]')) texts.push(text);
    range.selectNodeContents(node);
    const { left, right } = range.getBoundingClientRect();
    if ((left < -1 || right > innerWidth + 1) && !slides(node.parentElement)) overflow.push(text);
  }

  const inFront = (selector: string) => [...document.querySelectorAll(selector)].filter(isInFront);
  return {
    routes,
    text: texts.join(' '),
    hasPicture: inFront('iframe').length > 0,
    loaders: inFront('[aria-busy=true]').map(
      (loader) => loader.getAttribute('aria-label') ?? loader.outerHTML.slice(0, 80),
    ),
    overflow,
  };
}
