import type { Locator, Page } from 'playwright-core';
import { button } from './signIn.ts';

type Name = string | RegExp;

/** Covered screens stay in the page, and say the same things. */
const IN_FRONT = ':not([inert] *):visible';

export const inFront = (locator: Locator) => locator.and(locator.page().locator(IN_FRONT));

/** What a user sees and does on the screen in front, or on the part of it that is told. */
export function hands(page: Page, shown = IN_FRONT) {
  const front = page.locator(shown);
  const control = (name: Name) => button(page, name).and(front).first();
  const text = (words: Name) => page.getByText(words, { exact: true }).and(front).first();
  const field = (name: Name) =>
    page
      .getByRole('textbox', { name })
      .or(page.getByRole('searchbox', { name }))
      .and(front)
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
      page.getByLabel(label, { exact: true }).and(page.locator('input')).and(front).fill(value),
  };
}

export type Hands = ReturnType<typeof hands>;
