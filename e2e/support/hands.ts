import { selectors, type Locator, type Page } from 'playwright-core';
import { button } from './signIn.ts';

type Name = string | RegExp;

// Removes the elements that match a selector from the results of a locator. Does not check other
// elements, because that would be slow.
await selectors.register('unless', () => ({
  queryAll: (element: Element, selector: string) => (element.matches(selector) ? [] : [element]),
}));

// Skips covered screens, which stay in the page and would make every search slow.
await selectors.register('uncovered', () => ({
  queryAll({ body }: Document): Element[] {
    const partsOf = (element: Element): Element[] => {
      const children = [...element.children];
      // Returns a control's parent instead of the control, because Playwright searches only inside
      // the returned elements.
      const isPart =
        !element.querySelector('[inert]') ||
        children.some((child) => child.matches('button, [role=button], input, textarea'));
      return isPart
        ? [element]
        : children.filter((child) => !child.matches('[inert]')).flatMap(partsOf);
    };
    return partsOf(body);
  },
}));

export const uncovered = (page: Page): Locator => page.locator('uncovered=');

export const NOT_READ_ALOUD = 'unless=[role=status]';

export const unless = (selector: string) => `unless=${selector} >> visible=true`;

/**
 * A selector that ignores covered screens. These stay in the page, and may contain the same texts
 * as the screen in front.
 */
export const IN_FRONT = unless('[inert] *');

export const inFront = (locator: Locator) => locator.locator(IN_FRONT);

/**
 * Returns functions to read and use the screen in front. Elements that match one of the selectors
 * in `others` are ignored.
 */
export function hands(page: Page, ...others: string[]) {
  const front = unless(['[inert] *', ...others].join());
  const screen = uncovered(page);
  const control = (name: Name) => button(screen, name).locator(front).first();
  const text = (words: Name) => screen.getByText(words, { exact: true }).locator(front).first();
  const field = (name: Name) =>
    screen
      .getByRole('textbox', { name })
      .or(screen.getByRole('searchbox', { name }))
      .locator(front)
      .first();
  return {
    page,
    inFront: front,
    control,
    text,
    field,
    see: (words: Name) => text(words).waitFor(),
    press: async (...names: Name[]): Promise<void> => {
      for (const name of names) await control(name).click();
    },
    type: (name: Name, value: string) => field(name).fill(value),
    /**
     * Fills the field with exactly this label. Use this function for password fields, which `type`
     * cannot find, or if a longer label contains the same words.
     */
    enter: (label: string, value: string) =>
      page.getByLabel(label, { exact: true }).and(page.locator('input')).locator(front).fill(value),
  };
}

export type Hands = ReturnType<typeof hands>;
