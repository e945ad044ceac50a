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

const card = (id: string, extras: ContentCard['extras'] = {}, more = {}): ContentCard => ({
  id,
  type: 'Classic',
  isControl: false,
  title: id,
  extras: { placement: 'Spending_1', ...extras },
  ...more,
});
const level = (priority_level: string) => ({ priority_level });

test.each([
  ['equal priorities', [card('a'), card('b')], ['a', 'b']],
  ['10 is above 9', [card('a', level('9')), card('b', level('10'))], ['b']],
  ['none is below 0', [card('a'), card('b', level('0'))], ['b']],
  ['an unreadable one is none', [card('a', level('high')), card('b')], ['a', 'b']],
  ['our control card hides', [card('a'), card('b', { ...level('1'), isControl: 'true' })], []],
  ["the kit's doesn't", [card('a'), card('b', level('1'), { isControl: true })], ['a']],
  ['another slot', [card('a'), card('b', { ...level('1'), placement: 'Card_1' })], ['a']],
])('selection: %s', (_, cards, shown) => {
  expect(selectContentCards(cards, ['Spending_1']).contentCards.map(({ id }) => id)).toEqual(shown);
});

test.each(['Classic', 'Captioned'])(
  'a %s card opens its link, and once dismissed stays away when it is delivered again',
  async (type) => {
    messaging.reset();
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
    await act(async () => deliver(cards));
    expect(screen.queryByText(/Control|No carousel/)).toBeNull();

    screen.getByText('Plan your month');
    await fireEvent.press(screen.getByRole('button', { name: 'Start' }));
    expect(openLink).toHaveBeenCalledWith('https://velmor.test/x');
    await fireEvent.press(screen.getByLabelText('dismiss card'));
    await act(async () => deliver(cards));
    expect(screen.queryByText(id)).toBeNull();

    expect(messaging.calls.filter(({ method }) => method.startsWith('log'))).toEqual([
      { method: 'logContentCardImpression', args: [`Control ${type}`] },
      { method: 'logContentCardClicked', args: [id] },
      { method: 'logCustomEvent', args: ['Content Card Clicked', { inAppMessageId: 'm1' }] },
      { method: 'logContentCardDismissed', args: [id] },
    ]);
  },
);

test('a carousel keeps its other pictures when one is dismissed, and each leads to its own page', async () => {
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
