/*
 * Checks the marketing cards at two levels. A table tests the choice between cards as a plain
 * function. The other tests render a placement, deliver cards through the fake messaging service,
 * press and dismiss them, and then check the screen, the opened link and the logged calls. They
 * capture the listener that the app subscribes, so each test decides when cards arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';
import { messaging } from '~/platform/messaging/messaging.fake';
import type { ContentCard } from '~/platform/messaging/types';
import { renderScreen } from '~/testing/renderScreen';
import { ContentCardWrapper } from './ContentCardWrapper';
import { InitializeContentCards } from './InitializeContentCards';
import { selectContentCards } from './selectContentCards';

jest.mock('~/navigation/helpers/openLink');

/**
 * Builds a card whose title equals its id, so that a query by text can find it. `extras` is merged
 * over the default placement, while `more` replaces top-level fields. The two `isControl` flags
 * therefore differ: the one in `extras` is a string and still lets the card compete, the one in
 * `more` is a boolean and excludes the card.
 */
const card = (id: string, extras: ContentCard['extras'] = {}, more = {}): ContentCard => ({
  id,
  type: 'Classic',
  isControl: false,
  title: id,
  extras: { placement: 'Spending_1', ...extras },
  ...more,
});
/**
 * Priorities are strings. The table pairs '9' with '10' because a comparison as text would put
 * '10' first and pick the wrong card.
 */
const level = (priority_level: string) => ({ priority_level });

test.each([
  ['marketing cards with the same priority all appear', [card('a'), card('b')], ['a', 'b']],
  [
    'a marketing card with priority 10 hides one with priority 9',
    [card('a', level('9')), card('b', level('10'))],
    ['b'],
  ],
  [
    'a marketing card with priority 0 hides one without a priority',
    [card('a'), card('b', level('0'))],
    ['b'],
  ],
  [
    'a marketing card with an invalid priority ranks like one without a priority',
    [card('a', level('high')), card('b')],
    ['a', 'b'],
  ],
  [
    'a marketing card for a control group does not appear, but still hides cards with a lower priority',
    [card('a'), card('b', { ...level('1'), isControl: 'true' })],
    [],
  ],
  [
    'a marketing card that the messaging SDK marks as a control card hides no other card',
    [card('a'), card('b', level('1'), { isControl: true })],
    ['a'],
  ],
  [
    'a marketing card hides only cards that appear in the same place',
    [card('a'), card('b', { ...level('1'), placement: 'Card_1' })],
    ['a'],
  ],
])('choice of marketing cards: %s', (_, cards, shown) => {
  // The ids are compared in order, so cards with the same priority must also keep their order of
  // delivery.
  expect(selectContentCards(cards, ['Spending_1']).contentCards.map(({ id }) => id)).toEqual(shown);
});

test.each(['Classic', 'Captioned'])(
  'a marketing card of the type %s opens its link, and stays hidden after the user dismisses it',
  async (type) => {
    // Both runs share the fake service, and the exact list of log calls at the end leaves no room
    // for calls from the run before.
    messaging.reset();
    // The ids contain the type because `logContentCardImpression` remembers the ids it has
    // reported in a module-level set. If both runs used the same control card id, the second would
    // log no impression.
    const id = `Budget ${type}`;
    let deliver: (cards: ContentCard[]) => void = () => {};
    messaging.script({ subscribeToContentCards: (listener) => ((deliver = listener), () => {}) });
    const cards = [
      card(
        id,
        { inAppMessageId: 'm1' },
        {
          type,
          url: 'https://velmor.test/x',
          domain: 'Start',
          cardDescription: 'Plan your month',
          image: 'plan.png',
        },
      ),
      card(`Control ${type}`, { isControl: 'true' }),
      card('No carousel of this kind', { isCarousel: 'true' }),
    ];
    await renderScreen(
      () => (
        <InitializeContentCards>
          <ContentCardWrapper placement="Spending_1" />
        </InitializeContentCards>
      ),
      { route: Route.Home_Spending },
    );
    // `deliver` is the app's listener only after the render has run the subscribing effect; before
    // that it does nothing.
    await act(async () => deliver(cards));
    // The control card has the same priority as the visible one, so it is selected too, but only
    // to be reported.
    expect(screen.queryByText(/Control|No carousel/)).toBeNull();

    screen.getByText('Plan your month');
    await fireEvent.press(screen.getByRole('button', { name: 'Start' }));
    expect(openLink).toHaveBeenCalledWith('https://velmor.test/x');
    await fireEvent.press(screen.getByLabelText('dismiss card'));
    // The service delivers the dismissed card again. It has to stay hidden because its id is in
    // the store's list of dismissed cards.
    await act(async () => deliver(cards));
    expect(screen.queryByText(id)).toBeNull();

    // The impression of the control card comes first, because it is reported as soon as the card
    // is selected, before the user presses anything. The custom event appears only because the
    // card has an `inAppMessageId`.
    expect(messaging.calls.filter(({ method }) => method.startsWith('log'))).toEqual([
      { method: 'logContentCardImpression', args: [`Control ${type}`] },
      { method: 'logContentCardClicked', args: [id] },
      { method: 'logCustomEvent', args: ['Content Card Clicked', { inAppMessageId: 'm1' }] },
      { method: 'logContentCardDismissed', args: [id] },
    ]);
  },
);

test('dismissing one picture of a marketing carousel keeps its other pictures', async () => {
  // The size never arrives, so each picture keeps the fallback ratio of 1, as these cards specify
  // none.
  jest.spyOn(Image, 'getSize').mockImplementation((() => {}) as never);
  let deliver: (cards: ContentCard[]) => void = () => {};
  messaging.script({ subscribeToContentCards: (listener) => ((deliver = listener), () => {}) });
  const picture = (id: string) =>
    card(
      id,
      { isCarousel: 'true' },
      { type: 'ImageOnly', image: `${id}.png`, url: `https://velmor.test/${id}` },
    );
  await renderScreen(
    () => (
      <InitializeContentCards>
        <ContentCardWrapper placement="Spending_1" />
      </InitializeContentCards>
    ),
    { route: Route.Home_Spending },
  );
  await act(async () => deliver(['first', 'second', 'third'].map(picture)));
  // Makes the queries count every picture, even one that is hidden from accessibility.
  const hidden = { includeHiddenElements: true };
  const findAll = () => screen.getAllByLabelText('click content card', hidden);
  expect(findAll().map(({ props }) => props.accessibilityHint)).toEqual([
    'first',
    'second',
    'third',
  ]);
  await fireEvent.press(screen.getAllByLabelText('dismiss card', hidden)[0]!);
  expect(findAll().map(({ props }) => props.accessibilityHint)).toEqual(['second', 'third']);
  await fireEvent.press(findAll()[0]!);
  expect(openLink).toHaveBeenLastCalledWith('https://velmor.test/second');
});
