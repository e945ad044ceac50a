import { selectors, type Locator, type Page } from 'playwright-core';
import { button } from './signIn.ts';

type Name = string | RegExp;

// Asked of what was found: a condition on the whole page would be tried on each of its elements.
await selectors.register('unless', () => ({
  queryAll: (element: Element, selector: string) => (element.matches(selector) ? [] : [element]),
}));

export const unless = (selector: string) => `unless=${selector} >> visible=true`;

/** Covered screens stay in the page, and say the same things. */
export const IN_FRONT = unless('[inert] *');

export const inFront = (locator: Locator) => locator.locator(IN_FRONT);

/** What a user sees and does on the screen in front, where some of it may not count. */
export function hands(page: Page, ...others: string[]) {
  const front = unless(['[inert] *', ...others].join());
  const control = (name: Name) => button(page, name).locator(front).first();
  const text = (words: Name) => page.getByText(words, { exact: true }).locator(front).first();
  const field = (name: Name) =>
    page
      .getByRole('textbox', { name })
      .or(page.getByRole('searchbox', { name }))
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
