/*
 * Runs the savings account flows against a fake service and checks the pages, the requests and the
 * stored flag of the dashboard card. The first test is one long walk through the opening of an
 * account. Many of its requests fail at first, then `service.answer` sets a good answer and the
 * step is repeated. It also goes back several times, to prove that earlier answers survive, so its
 * steps depend on each other. The other two tests check when the card's flag changes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { HYSAVaporTestCard } from '~/components/savingsAccount/HYSAVaporTestCard';
import { Route } from '~/navigation/helpers/Route';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { FinancialGoalHYSAVaporNavigator } from './FinancialGoalHYSAVaporNavigator';
import { HYSAOnboardingNavigator } from './HYSAOnboardingNavigator';

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

/**
 * Has the shape of an entry in a list of accounts. Where a bare account is needed, the caller
 * takes `.node`.
 */
const checking = (id: string, name: string, number: string) => ({
  node: { id, name, number, institution: { id: 'i1', name: 'Acme Bank' } },
});

test('opening a savings account sends all the user’s answers, even if some requests fail at first', async () => {
  const { service, opened } = await renderScreen(HYSAOnboardingNavigator, {
    route: Route.AppModal_HYSAOnboarding,
    params: { cohort: 'high_interest_rate' },
    api: {
      ViewerPhoneData: {
        viewer: { id: 'u1', mobile_phone_number: '6085550100', didVerifyMobilePhone: true },
      },
      VerifyPhoneNumberAttempt: {},
      VerifyPhoneNumberConfirm: new Error('No'),
      RequestOpenHYSA: new Error('No'),
      HysaCddOccupationChoices: {
        hysaCddOccupationChoices: [
          { choiceId: 'o1', choiceDescription: 'Baker' },
          { choiceId: 'o2', choiceDescription: 'Pilot' },
        ],
      },
      SubmitHYSACddAnswers: {},
      SourceAccountSelectOptions: {
        viewer: {
          id: 'u1',
          accounts: {
            edges: [checking('a1', 'Acme Checking', '1111'), checking('a2', 'Everyday', '2222')],
          },
          defaultSavingsPlanSourceAccount: checking('a1', 'Acme Checking', '1111').node,
          hysa: { initialFundingMinCents: 500, initialFundingMaxCents: 250_000 },
        },
      },
      TrackConsentAgreement: {},
      // Rejects like a lost connection instead of answering with an error. The app then can't know
      // whether the account was opened, and it must say so.
      CreateHYSA: () => Promise.reject(new TypeError('Connection lost')),
      EditHYSA: new Error('No'),
    },
  });
  // Reads the latest request of that name, so call it before a later step sends another one.
  const input = (name: string) => service.requestsOf(name).at(-1)?.variables['input'];
  const title = (text: string | RegExp) => screen.findByText(text, {}, PATIENT);
  // Earlier pages of a stack can stay mounted, so several buttons may have the same name. The last
  // match is the one to press.
  const press = (name: string | RegExp) =>
    fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  const type = (placeholder: string, text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
  // Pressing the field opens a separate route for the choice. Instead of rendering it, this calls
  // the `onChange` from its parameters, so `value` is what that route would report, such as the id
  // 'o2' and not the label “Pilot”.
  const choose = async (field: string, value: string) => {
    const count = opened.length;
    await fireEvent.press(screen.getByText(field));
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    const { onChange } = opened.at(-1)!.params as { onChange: (value: string) => void };
    await act(async () => onChange(value));
  };

  await screen.findAllByRole('button', {}, PATIENT);
  // Matches the intro's button by excluding names that start with “Close”, so the test doesn't
  // depend on the button's text.
  await press(/^(?!Close)/);

  await title("Great, let's start with your legal name");
  // The spaces around the name are there to be removed: the request below must contain
  // 'Anne-Marie'.
  await type('Legal First Name', ' Anne-Marie ');
  await type('Legal Last Name', "O'Neil");
  await press('Continue');

  await title('Enter your phone number');
  // The phone number in the user's profile is already verified, so the app does not send a code.
  await press('Continue');
  await title('Please enter your current address');
  await press(/back/i);
  await title('Enter your phone number');
  // This number differs from the verified one in the profile, so now a code is needed.
  await type('Phone number*', '6085550199');
  // Keeps the request open until `resolve` is called, which lets the user go back before the
  // answer arrives.
  const { promise: late, resolve } = Promise.withResolvers<object>();
  service.answer({ VerifyPhoneNumberAttempt: () => late });
  await press('Continue');
  await press(/back/i);
  await title("Great, let's start with your legal name");
  // The answer arrives while the page for the name is showing. It must not open the page for the
  // code, so the next “Continue” has to lead to the phone number again.
  await act(async () => resolve({}));
  await press('Continue');
  await title('Enter your phone number');
  service.answer({ VerifyPhoneNumberAttempt: {} });
  await press('Continue');
  // Of the ten digits, the first six are masked and the last four, 0199, stay readable.
  await title(/sent to \*{6}0199/);
  expect(input('VerifyPhoneNumberAttempt')).toEqual({ phoneNumber: '(608) 555 0199' });
  // The fourth digit sends the code, without a press on “Continue”.
  await type('Enter code', '1234');
  await title('We couldn’t check your code. Please try again.');
  service.answer({ VerifyPhoneNumberConfirm: {} });
  // Changing the code must remove the error message, even before the code is complete again.
  await type('Enter code', '123');
  expect(screen.queryByText(/^We couldn’t check/)).toBeNull();
  await type('Enter code', '1234');

  await title('Please enter your current address');
  await type('Start typing address', 'PO Box 12');
  // The second field with this placeholder is the city. The first one stays empty, and the request
  // below has no entry for it.
  await fireEvent.changeText(screen.getAllByPlaceholderText('Enter here...')[1]!, 'Mobile');
  await choose('State', 'AL');
  await type('00000', '36602');
  await press('Continue');
  await title('Please use a physical address. P.O. boxes are not allowed.');
  await type('Start typing address', '12 Quince St');
  await press('Continue');

  await title('Enter your date of birth');
  // Confirms the date that the picker suggests. After the choice of 'AL' this is today minus 19
  // years, as the request below shows.
  await fireEvent.press(screen.getByText('Date of birth'));
  await press('Confirm');
  await press('Continue');

  await title('Next, enter your social security number');
  // Two steps back lead from the social security number over the date of birth to the address,
  // which must still be filled in.
  await press(/back/i);
  await press(/back/i);
  await title('Please enter your current address');
  expect(screen.getByDisplayValue('12 Quince St')).toBeOnTheScreen();
  await press('Continue');
  await title('Enter your date of birth');
  await press('Continue');
  await title('Next, enter your social security number');
  // The request carries a token in place of this number. `toEqual` would fail if the number were
  // sent in a field of its own.
  await type('XXX-XX-XXXX', '219-09-9999');
  // The first attempt fails and keeps the user on this page. The second one, after the new answer,
  // moves on.
  await press('Continue');
  await title('Please try again.');
  service.answer({ RequestOpenHYSA: { requestOpenHYSA: { status: 'approved' } } });
  await press('Continue');

  await title('What is your employment status?');
  expect(input('RequestOpenHYSA')).toEqual({
    firstName: 'Anne-Marie',
    lastName: "O'Neil",
    // In Alabama, users must be at least 19 years old.
    dateOfBirth: DateTime.now().minus({ years: 19 }).toISODate(),
    address: { addressLine1: '12 Quince St', city: 'Mobile', state: 'AL', postalCode: '36602' },
    ssnToken: 'tok_sandbox_test',
  });
  await fireEvent.press(screen.getByText('Student'));
  // The second choice replaces the first, so only 'Retired' is sent.
  await fireEvent.press(screen.getByText('Retired'));
  await press('Continue');

  await title('What is your occupation?');
  await choose('Occupation', 'o2');
  await press('Continue');

  await title('Which account should we use to fund your savings?');
  expect(input('SubmitHYSACddAnswers')).toEqual({
    employmentStatus: 'Retired',
    occupationChoiceId: 'o2',
  });
  await choose('Transfer From', 'a2');
  await press('Continue');

  // The limits come from the service in cents: 500 becomes $5 and 250_000 becomes $2,500.
  await title('Your first deposit can be anything from $5 to $2,500.');
  // Goes back to the occupation and forward again without choosing anything. The account 'a2' must
  // stay selected, which the review page and the last request confirm.
  await press(/back/i);
  await press(/back/i);
  await press('Continue');
  await title('Which account should we use to fund your savings?');
  await press('Continue');
  // 4.99 is 499 cents, one less than the minimum of 500.
  await type('$0', '4.99');
  expect(screen.getByText('Must be at least $5')).toBeOnTheScreen();
  // 25.5 must appear as $25.50 and be sent as 2550 cents.
  await type('$0', '25.5');
  await fireEvent(screen.getByPlaceholderText('$0'), 'blur');
  await press('Continue');

  await title('Review and open your account');
  // Goes back to the source account, so that the amount's page is opened anew and has to restore
  // the amount.
  await press(/back/i);
  await press(/back/i);
  await press('Continue');
  expect(screen.getByPlaceholderText('$0')).toHaveDisplayValue('$25.50');
  await press('Continue');
  await title('Review and open your account');
  expect(screen.getByText('$25.50')).toBeOnTheScreen();
  expect(screen.getByText(/2222/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText(/^I agree to the account/));
  await press('Agree and Open Account');

  await title('Your account may have been opened');
  // Keeps the input of the failed request, to compare the retry with it.
  const opening = input('CreateHYSA');
  expect(opening).toMatchObject({ sourceAccountNodeId: 'a2', initialDepositAmountCents: 2550 });
  service.answer({ CreateHYSA: { createHYSA: { savingsPlan: { id: 'p1' } } } });
  // “Try Again” must send the same request id, even two days later. With a new id, the service
  // could open a second account.
  const now = Date.now;
  // 50 hours in milliseconds, a little more than two days. The mock calls the saved `now`, because
  // calling `Date.now` would make it call itself.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 50 * 3_600_000);
  await press('Try Again');
  await title('Congrats Anne-Marie!');
  clock.mockRestore();
  // Compares the whole input, so a changed request id, account or amount would fail here.
  expect(input('CreateHYSA')).toEqual(opening);
  await press('Continue');
  await title('Would you like to save automatically?');
  await press('Automatically save for me');
  // `EditHYSA` still fails, so an error opens. The input is checked all the same: 'p1' is the id
  // that came with the answer to `CreateHYSA`.
  await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ title: 'Error' }));
  expect(input('EditHYSA')).toMatchObject({
    savingsPlanNodeId: 'p1',
    savingsConfig: { automatic: { savingsRiskTolerance: 'moderate' } },
  });
}, 60_000);

test('joining the waitlist for a savings account hides its dashboard card once the request succeeds', async () => {
  const { service } = await renderScreen(FinancialGoalHYSAVaporNavigator, {
    route: Route.AppModal_HYSAVaporTest,
    params: { cohort: 'high_interest_rate' },
    api: { AddToWaitlist: new Error('No') },
  });
  const isDone = () => getStore().getState().dismissables.hysaPositioningVaporDashboardCard;
  // Waits for “Coming soon” in both cases, since the page opens even if the request fails.
  const join = async () => {
    await fireEvent.press(await screen.findByText('Continue', {}, PATIENT));
    await screen.findByText('Coming soon', {}, PATIENT);
  };
  await join();
  // The user has seen the last page, but the request failed, so the card must not be hidden yet.
  expect(isDone()).toBeFalsy();
  await fireEvent.press(screen.getByLabelText(/back/i));
  service.answer({ AddToWaitlist: {} });
  await join();
  expect(isDone()).toBeTruthy();
  // Index 1 is the request sent after going back, which shows that the second press did send a new
  // one.
  expect(service.requestsOf('AddToWaitlist')[1]?.variables['input']).toMatchObject({
    waitlistType: 'hysaVapor',
  });
});

test('dismissing the dashboard card about automated savings hides the card', async () => {
  getStore();
  // Makes sure that the card is visible at the start, whatever the flag was before. Otherwise
  // there might be no “Dismiss” to press.
  setDismissableValue('hysaPositioningVaporDashboardCard', false);
  const viewer = { hysaPositioningVapor: { slug: 'hysa-positioning-vapor_smart-buckets' } };
  await renderScreen(() => <HYSAVaporTestCard viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
  });
  await fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText('START SAVING')).toBeNull();
});
