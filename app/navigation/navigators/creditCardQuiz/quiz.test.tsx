/*
 * Tests the quiz from the answers to the links that the user can open. The first test renders only
 * the credit score question and checks which range each answer reports. The second goes through
 * the whole navigator, with a different credit score in each run, and compares the titles, the
 * tracked event and the opened links. It also sends the app to the background twice, to check that
 * the loading step finishes only once.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import { CreditCardQuizCreditScore } from '~/screens/creditCardQuiz/questions/CreditCardQuizCreditScore';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { renderScreen } from '~/testing/renderScreen';
import { CreditCardQuizNavigator } from './CreditCardQuizNavigator';

jest.mock('~/analytics/trackEvent');

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

test('each answer about the credit score is reported as the matching credit range', async () => {
  const proceed = jest.fn();
  await renderScreen(
    () => <CreditCardQuizCreditScore onContinue={proceed} setNavigationOptions={jest.fn()} />,
    { route: Route.CreditCardQuiz_CreditScore },
  );
  // One rendered page is enough for all five answers, because the fake `onContinue` doesn't
  // navigate away. Each press replaces the answer before it.
  for (const band of ['Over 740', '680-740', '580-680', 'Below 580', /^I don't know/]) {
    await fireEvent.press(screen.getByText(band));
    await fireEvent.press(screen.getByText('Continue'));
  }
  // The two highest bands share a range, so five answers give only four different values.
  expect(proceed.mock.calls.map(([{ creditRange }]) => creditRange as string)).toEqual([
    'excellent',
    'excellent',
    'fair_good',
    'low',
    'not_sure',
  ]);
});

// Each row holds the answer, the titles expected on the results page, and a part of each expected
// link. The number of links is also the number of "Browse cards" buttons.
test.each([
  [
    '580-680',
    ['Best cash back cards for you', 'Best travel rewards cards for you'],
    ['lid=7065', 'lid=7067'],
  ],
  [
    "I don't know my credit score",
    ['Ada, here are credit builder cards just for you', 'Activate credit monitoring'],
    ['lid=7064'],
  ],
  ['Below 580', ['Hello, here are credit builder cards just for you'], ['lid=7064']],
])(
  'a user who answers “%s” about their credit score sees credit cards that they can get',
  async (band, titles, links) => {
    // The fake and the mock are shared by all rows, so calls from an earlier row would spoil the
    // counts below.
    externalLinks.reset();
    jest.mocked(trackEvent).mockClear();
    // Has to come before rendering, or the listeners that the pages add while mounting would be
    // missed.
    const listen = jest.spyOn(AppState, 'addEventListener');
    // The expected title decides the viewer's name. With "Ada Byron", the page greets the user as
    // "Ada", by first name only.
    await renderScreen(CreditCardQuizNavigator, {
      route: Route.AppModal_CreditCardQuiz,
      api: {
        GetFirstName: { viewer: { name: titles[0]!.startsWith('Hello') ? '' : 'Ada Byron' } },
      },
    });
    // Takes the last match, because earlier steps stay mounted below the current one and contain
    // the same texts, such as "Continue".
    const press = async (text: string) =>
      fireEvent.press((await screen.findAllByText(text, {}, PATIENT)).at(-1)!);
    await press('Get started');
    // Chooses travel, credit building and cashback. The fourth choice comes while three are
    // selected and must not count. The second press on credit building removes it again, which
    // leaves the `travel` and `cashback` expected below.
    await press('Travel perks and benefits');
    await press('Building my credit');
    await press('Cashback rewards');
    await press('Consolidating existing debt');
    await press('Building my credit');
    await press('Continue');
    await screen.findByText('Question 2 of 4', {}, PATIENT);
    await fireEvent.press(screen.getByLabelText('Select next value'));
    await press('Continue');
    await press('Dining out');
    await press('Continue');
    await press(band);
    await press('Continue');
    await screen.findByText(/crunching/, {}, PATIENT);
    // Calls each recorded listener as if the app had gone to the background, whichever event it
    // was added for.
    const leaveApp = () =>
      act(async () => listen.mock.calls.forEach(([, tell]) => tell('background')));
    // Ends the loading step early, so the test needn't wait for it to finish by itself.
    await leaveApp();
    await screen.findByText(/^(Ada|Hello),/, {}, PATIENT);
    // By now the results are open above the loading step, which is still mounted and listening.
    // Leaving the app again must not open them a second time.
    await leaveApp();
    for (const title of titles) expect(screen.getByText(title)).toBeOnTheScreen();
    // Sorts the titles, because the credit cards have a random order. "Recommended" appears only on
    // the first card.
    const choice = screen.queryAllByText(/^(Recommended|Best .*)$/);
    const [first, ...others] = choice.map(({ props }) => props['children'] as string);
    // With two links, "Recommended" comes first and the sorted titles follow. With one link, no
    // text matches the pattern, so `first` is undefined and `others` is empty, which gives
    // `[undefined]`.
    expect([first, ...others.sort()]).toEqual(
      links.length > 1 ? ['Recommended', ...titles] : [undefined],
    );
    expect(trackEvent).toHaveBeenCalledWith(
      'Credit Card Quiz Complete',
      expect.objectContaining({
        benefit_selected: ['travel', 'cashback'],
        monthly_spend: 6000,
        primary_usage: 'dining',
      }),
    );
    const completions = jest
      .mocked(trackEvent)
      .mock.calls.filter(([name]) => name === 'Credit Card Quiz Complete');
    // Fails if leaving the app the second time has completed the quiz again.
    expect(completions).toHaveLength(1);
    const buttons = screen.getAllByRole('button', { name: /^Browse cards/ });
    expect(buttons).toHaveLength(links.length);
    for (const button of buttons) await fireEvent.press(button);
    // Waits, because a link may reach the fake only some time after the press.
    await waitFor(() => expect(externalLinks.calls).toHaveLength(links.length));
    for (const link of links) expect(JSON.stringify(externalLinks.calls)).toContain(link);
  },
  60_000,
);
