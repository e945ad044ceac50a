/*
 * Tests the article viewer and its action button, with the opening of external pages mocked. The
 * first test follows a whole visit, from rating and scrolling to the link and the close button,
 * and checks the events sent on the way. The second test covers the button alone, where closing
 * depends on whether the page has opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ArticleItem } from '~/components/learning/FinEdItem';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ActionButton } from './ActionButton';
import { FinEdCenterArticle } from './FinEdCenterArticle';

// Acts as if the page opened at once by calling `onOpened`.
jest.mock('~/navigation/helpers/openExternalLink', () => ({
  openExternalLink: jest.fn(async (_: string, onOpened: () => void) => onOpened()),
}));

const picture = { src: 'https://pictures.example/a.png', description: '' };
/**
 * 120 seconds and `debt` give the line "2 min read | Debt" that the first test looks for.
 */
const item = {
  id: 'article_2',
  title: 'Rainy days',
  contentType: 'article',
  category: 'debt',
  durationSeconds: 120,
  action: { label: 'Compare accounts', target: 'https://bank.example/accounts' },
  content: { headingImage: picture, body: 'Save **early**' },
} as unknown as ArticleItem;

// The page is 2800 high in a window of 800, so it can scroll by 2000. 1800 is 0.9 of that and 900
// is 0.45, one on each side of the completion threshold.
test.each([
  [1800, 'completed'],
  [900, 'abandoned'],
])('an article that is closed after scrolling %i px counts as %s', async (y, outcome) => {
  const close = jest.fn();
  const { service } = await renderScreen(
    () => <FinEdCenterArticle item={item} entryPoint="Learning" close={close} />,
    {
      route: Route.AppModal_FinEdCenterArticleView,
      api: { CreateFinancialEducationCenterEvent: {} },
    },
  );
  const sent = () =>
    service
      .requestsOf('CreateFinancialEducationCenterEvent')
      .map(({ variables }) => variables.input as { contentId: string; eventType: string });
  screen.getByText('2 min read | Debt');
  await fireEvent.press(screen.getByLabelText('Like'));
  screen.getByText('Thanks for your feedback!');
  // The scroll view has no text or label to search for, so it is found by its native type.
  const [page] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent.scroll(page!, {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 400, height: 2800 },
      layoutMeasurement: { width: 400, height: 800 },
    },
  });
  await fireEvent.press(screen.getByText('Compare accounts'));
  await waitFor(() => expect(openExternalLink).toHaveBeenCalled());
  // The article passes `staysOpen`, so even a page that did open leaves the viewer in place.
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Close Article'));
  expect(close).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(sent()).toHaveLength(3));
  expect(sent()).toMatchObject(
    ['viewed', 'rated', outcome].map((eventType) => ({ contentId: 'article_2', eventType })),
  );
});

test.each([true, false])(
  'pressing the button below an article closes the article only if the linked page has opened (case %#)',
  async (isOpened) => {
    const close = jest.fn();
    // The mock is shared by the tests in this file, so earlier calls must be dropped before
    // counting.
    const opening = jest.mocked(openExternalLink).mockClear();
    opening.mockImplementationOnce(async (_, onOpened) => {
      if (isOpened) onOpened?.();
    });
    await renderScreen(() => <ActionButton action={item.action} label="Done" close={close} />, {
      route: Route.AppModal_FinEdCenterSlideshowView,
    });
    await fireEvent.press(screen.getByText('Compare accounts'));
    await waitFor(() => expect(opening).toHaveBeenCalledTimes(1));
    // Lets pending promises finish, so that an unwanted `close` would have happened before the
    // check below.
    await act(async () => {});
    // `Number` turns true into one expected call and false into none.
    expect(close).toHaveBeenCalledTimes(Number(isOpened));
  },
);
