/*
 * Walks through the offers and the refinancing form on one shared page. Some offers open a feature
 * inside the app, while others leave it for another page, which leaveBy returns so that a test can
 * inspect and close it. Tests put the shared page back in order for those that follow, for example
 * by closing what they opened or restoring the motion setting.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { openOffers, SAMPLE_NOTICE } from './support/offers.ts';

const phone = await openOffers({ after });

test('refinancing is recommended at a mortgage rate of 7%, but not at 3.875%', async () => {
  const { page, text, press, follow, type, leaveBy, ask, fail } = phone;
  const declare = async (rate: string) => {
    await type(/Mortgage Rate/, rate);
    await press('Continue');
  };
  await follow('/link/mortgage-refinance');
  // Delays the market rate, so that the form has to wait for it.
  await fail('CurrentMortgageRate', { delayMs: 2500 });
  await press(/Refinance my home/);
  // 21 is just above the upper limit of 20.99, so the form stays open and the next rate can be
  // entered without going back. An accepted rate leads to a result page, which is why "Go Back" is
  // needed after 7.
  await declare('21');
  await text('Rate must be between .01%—20.99%.').waitFor();
  await declare('7');
  await text('It may be a good time to refinance!').waitFor();
  await press('Go Back');
  await declare('3.875');
  await text('Now may not be the right time to refinance').waitFor();
  // Two rates were accepted, 7 and then 3.875, and the later one must be the one kept. It is
  // polled, because the result page may appear before the rate is stored.
  await eventually(async () =>
    assert.equal(
      (await ask('attributes { declaredMortgageRate }')).attributes.declaredMortgageRate,
      3.875,
    ),
  );
  const refinance = await leaveBy('Explore Refinance Opportunities');
  await refinance.getByRole('heading', { name: 'Refinance your home' }).waitFor();
  await refinance.close();
  await page.getByText('What would you like to do?').waitFor({ state: 'detached' });

  await follow('/link/mortgage-refinance');
  const cashOut = await leaveBy(/Take cash out on my home/);
  // The value of qls is not fixed, so the pattern accepts any word there but insists on the
  // purpose and on the end of the address.
  assert.match(cashOut.url(), /\/\?loanpurpose=cashOut&qls=\w+$/);
});

test('a category chip scrolls to its offers, and the highlighted chip follows the scroll position', async () => {
  const { page, inFront, press, follow, text } = phone;
  // Allows animated scrolling for this test. The last line switches it off again, since the next
  // test uses the same page.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await follow('/link/partnerships');
  await text('A personal loan').waitFor();
  const isChosen = (name: string) =>
    page.getByRole('button', { name, exact: true, pressed: true }).locator(inFront).isVisible();
  const card = text('Lower your electric rate');
  // Repeats the press, because it cannot scroll the list before the list is laid out.
  await eventually(async () => {
    await press('Bills');
    // The card must have moved into the upper 400 pixels, so a highlighted chip without any
    // scrolling is not enough.
    assert.ok((await card.boundingBox())!.y < 400);
    assert.ok(await isChosen('Bills'));
  });
  // The wheel acts on whatever lies under the pointer, so the pointer must be over the list first.
  await page.mouse.move(200, 500);
  await eventually(async () => {
    await page.mouse.wheel(0, -5000);
    assert.ok(await isChosen('All'));
  });
  await page.emulateMedia({ reducedMotion: 'reduce' });
});

test('every offer opens a feature of the app or the advertiser’s sample page', async () => {
  const { page, text, press, follow, leaveBy, partnerPage } = phone;
  await follow('/dashboard');
  await press(/Perks for you/);
  await text('A personal loan').waitFor();

  for (const card of [/^See the account/, /^Learn More/, /^See the plan/]) {
    await (await leaveBy(card)).close();
  }
  // The const assertion keeps every entry a pair of a pattern and a text. Without it, both
  // variables would have the type of either.
  for (const [card, first] of [
    [/^Check my rate, A personal/, 'View my rate'],
    [/^Take the quiz/, "Let's match you with your next credit card"],
    [/^Compare my rate/, 'What would you like to do?'],
    [/^Link my policy/, 'Are you overpaying for car insurance?'],
    [/^Check eligibility/, 'Arbor can help lower your energy bill for free.'],
  ] as const) {
    await press(card);
    await text(first).waitFor();
    await press(/^Close/);
    // The closed feature must be gone from the document before the next card is pressed, or it
    // could still be in the way.
    await page.getByText(first).first().waitFor({ state: 'detached' });
  }

  await press(/^Get quotes/);
  await (await leaveBy(() => text('Terms of Service').click())).close();
  await press('Take me to Insurify');
  await partnerPage.getByText(SAMPLE_NOTICE).waitFor();
  await eventually(async () =>
    assert.match(
      (await page.locator('iframe[title="Insurify"]').getAttribute('src'))!,
      /\?utm_medium=auto&utm_source=velmormoney&utm_campaign=offers&click_id=\w+$/,
    ),
  );
});
