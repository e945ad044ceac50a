import { selectors, type Locator, type Page } from 'playwright-core';
import { button } from './signIn.ts';

type Name = string | RegExp;

// Asked of what was found: a condition on the whole page would be tried on each of its elements.
await selectors.register('unless', () => ({
  queryAll: (element: Element, selector: string) => (element.matches(selector) ? [] : [element]),
}));

// Covered screens stay in the page. To look through them would take most of a look-up's time.
await selectors.register('uncovered', () => ({
  queryAll({ body }: Document): Element[] {
    const partsOf = (element: Element): Element[] => {
      const children = [...element.children];
      // Only what lies within a part is found.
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

/** Covered screens say the same things. */
export const IN_FRONT = unless('[inert] *');

export const inFront = (locator: Locator) => locator.locator(IN_FRONT);

/** What a user sees and does on the screen in front, where some of it may not count. */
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
    /** Where a field's label begins others, or the kind of the field hides what is typed. */
    enter: (label: string, value: string) =>
      page.getByLabel(label, { exact: true }).and(page.locator('input')).locator(front).fill(value),
  };
}

export type Hands = ReturnType<typeof hands>;
