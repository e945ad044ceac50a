/*
 * Runs one user through the enrollment in both text products, using the GraphQL API and a test
 * database. The steps build on each other: each stored number replaces the one before, and `mail`
 * collects the texts of the whole test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { storeVerifiedNumber } from '../phone/phoneNumbers.ts';

test('only users with a verified phone number can enroll in the AI agent', async () => {
  const { addUser, contextOf, db, mail } = openTestHousehold();
  const ada = addUser('ada');
  const agent = async () =>
    (await ada.ask('mutation { x: aiAgentEnrollUser(input: {}) { result } }')).x.result;
  const companion = async (number: string) =>
    (
      await ada.ask(
        `mutation { x: chatBotEnrollUser(input: { mobilePhoneNumber: "${number}", channelName: "twilio_rcs" }) { result } }`,
      )
    ).x.result;
  const hasAccepted = async () =>
    (await ada.ask('{ viewer { products { aiAgent { termsAccepted } } } }')).viewer.products.aiAgent
      .termsAccepted;

  // The first refusal needs a user without any number, the second one a number that is set but not
  // verified.
  assert.equal(await agent(), 'PhoneNumberNotSet');
  db.exec("UPDATE users SET phone = '+12025550102' WHERE id = 'user_ada'");
  assert.equal(await agent(), 'PhoneNumberNotVerified');
  storeVerifiedNumber(contextOf('ada'), '+12025550102', null);
  assert.deepEqual(
    [await agent(), await companion('2025550102')],
    ['UnsubscribedRecipient', 'UnsupportedCarrier'],
  );
  // Refused numbers never reach `enrol`, so no terms are accepted and no text is sent.
  assert.deepEqual([await hasAccepted(), mail], [false, []]);

  storeVerifiedNumber(contextOf('ada'), '+12125550123', null);
  // The typed number must be the verified one, however it is formatted.
  assert.equal(await companion('(212) 555 0999'), 'ClientSideError');
  assert.deepEqual(
    [await companion('(212) 555 0123'), await companion('(212) 555 0123')],
    ['Enrolled', 'Enrolled'],
  );
  // Enrolling in the companion does not accept the terms of the agent.
  assert.equal(await hasAccepted(), false);
  assert.deepEqual(
    [await agent(), await agent(), await hasAccepted()],
    ['Success', 'AlreadyOnboarded', true],
  );
  // Four successful requests sent only two texts, one per product, because the repeated ones
  // changed nothing.
  assert.deepEqual(
    mail.map(({ to }) => to),
    ['+12125550123', '+12125550123'],
  );

  // A new number counts as a new enrollment, so the agent answers `Success` again and both welcome
  // texts are sent again.
  storeVerifiedNumber(contextOf('ada'), '+12125550124', null);
  assert.deepEqual([await companion('212 555 0124'), await agent()], ['Enrolled', 'Success']);
  assert.deepEqual(
    mail.slice(2).map(({ to }) => to),
    ['+12125550124', '+12125550124'],
  );
});
