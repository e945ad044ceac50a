/*
 * Submits two forms, the cancellation request and the later request for missing details, through
 * failures, and checks that the ticket stays the same. Both go through submitThrice. Between them
 * the test advances the cancellation in the service and reloads the page, so that the second form
 * is offered for the ticket that the first one created.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openCancellation } from './support/cancellation.ts';
import { eventually } from './support/eventually.ts';

test('resending a cancellation form after a failure or a lost response creates no second ticket', async (t) => {
  const { app, page, text, press, start, enter, fail, control, charge, openAll } =
    await openCancellation(t);
  const name = 'Adobe Creative Cloud';
  // The first press gets status 500, the second loses its response, and the third gets through.
  // The ticket already has the expected status after the second press, although the screen still
  // reports an error. It is read at that point and must equal the ticket found after the third
  // press.
  async function submitThrice(button: string, operation: string, message: string, status: string) {
    for (const how of [{ status: 500 }, { drop: true }]) {
      await fail(operation, how);
      await press(button);
      await text(message).waitFor();
    }
    const cancellationTicket = await eventually(async () => {
      const ticket = (await charge(name)).cancellationTicket;
      assert.equal(ticket?.status, status);
      return ticket;
    });
    await text(message).waitFor();
    await press(button);
    await text('We’re on it!').waitFor();
    assert.deepEqual((await charge(name)).cancellationTicket, cancellationTicket);
    await press('Done');
  }

  await start(name);
  await press('Cancel this for me');
  await enter('Name on the account', 'Samantha R.');
  await submitThrice(
    'Cancel subscription',
    'RequestCancelV3',
    'An error occurred. Please try again.',
    'requested',
  );
  const sent = await app.service<object[]>('GET', '/test/requests?operation=RequestCancelV3');
  // The last request sent is the one from the third press, so the name must have stayed in the
  // form through both errors.
  assert.match(JSON.stringify(sent.at(-1)), /Samantha R\./);

  await control('cancellation/advance', { name });
  await page.reload();
  await page
    .getByRole('tab', { name: /Recurring/ })
    .first()
    .waitFor();
  await openAll();
  await press('Fix this');
  await enter('Last 4 digits of your card', '0142');
  await page.getByRole('radio', { name: 'Annual' }).click();
  await submitThrice(
    'Submit',
    'SubmitMissingCancellationInformation',
    'Form submission failed. Please try again.',
    'more_info_received',
  );
});
