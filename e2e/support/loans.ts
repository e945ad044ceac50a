import type { Page } from 'playwright-core';
import { SCREEN_WITHOUT_DASHBOARD, type Owner, type TestApp } from './app.ts';
import { hands, type Hands, inFront } from './hands.ts';
import { signInQuietly } from './session.ts';

export const SSN = '219-09-9999';
const BIRTH_DATE = '04/12/1988';

/** Opens a signed-in phone that can reach only the local service. */
export async function takeOfflinePhone(app: TestApp, test: Owner, email?: string) {
  const page = await signInQuietly(app, email, SCREEN_WITHOUT_DASHBOARD);
  test.after(() => page.context().close());
  await page.context().route(
    (url) => url.protocol.startsWith('http') && url.origin !== new URL(app.url).origin,
    (route) => route.abort(),
  );
  return hands(page);
}

const openSelect = (page: Page, name: RegExp) =>
  inFront(page.getByRole('button', { name })).click();

export async function goToAddress({ press, see, text, type }: Hands, lastName = 'Rivera') {
  await press('View my rate');
  await type(/^Last Name/, lastName);
  await press('Continue');
  await text('I own and have a mortgage').click();
  await press('Continue');
  await see("What's your address?");
}

export async function chooseState({ page, text }: Hands, name: string) {
  await openSelect(page, /^State/);
  await text(name).click();
}

export async function fillAddress(phone: Hands, state = 'Wisconsin') {
  await phone.type(/^Address/, '18 Elm Ave');
  await phone.press('Add option');
  await phone.type(/^City/, 'Madison');
  await phone.type(/^Zip/, '53703');
  await chooseState(phone, state);
}

export async function goOnToSubmit({ page, press, see, text, type }: Hands, income: string) {
  await press('Continue');
  await openSelect(page, /^Employment Status/);
  await text('Employed').click();
  await type(/^Annual Income/, income);
  await press('Continue');
  await text('Home Repairs').click();
  await press('Continue');
  await see('Complete & Submit Your Information');
}

export async function fillIdentity({ page, field, type }: Hands) {
  await type(/^Date of Birth/, BIRTH_DATE);
  await field(/^Social Security Number/).focus();
  await type(/^Social Security Number/, SSN);
  await type(/^Phone Number/, '6085550142');
  await page.getByRole('checkbox', { name: /following documents/ }).click();
  await page.getByRole('checkbox', { name: /Communication Consent/ }).click();
}

/** Fills in the loan application from the introduction to the last step, but does not send it. */
export async function fillApplication(
  phone: Hands,
  { income = '90000', lastName = 'Rivera' } = {},
) {
  await goToAddress(phone, lastName);
  await fillAddress(phone);
  await goOnToSubmit(phone, income);
  await fillIdentity(phone);
}
