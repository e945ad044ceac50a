/*
 * Tests the learning library and its entry points by rendering real screens against prepared API
 * answers. The tests press what a user would press and then check the variables of the requests,
 * the routes opened or the text shown. Several of them share `items`, which holds one item of each
 * kind.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { FinancialEducationCenterCard } from '~/components/learning/dashboardCard/FinancialEducationCenterCard';
import { Route } from '~/navigation/helpers/Route';
import { LearningTabNavigator } from '~/navigation/navigators/learning/LearningTabNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { FinEdEditorsPicksCarousel } from './FinEdEditorsPicksCarousel';
import { FinEdLibraryCategoryL2Screen } from './FinEdLibraryCategoryL2Screen';
import { LearningAllContentL2 } from './LearningAllContentL2';
import { useGetRectThumbnailIfAvail } from './useGetRectThumbnailIfAvail';

test('a filter limits the learning library to one type of content until the user taps the filter again', async () => {
  // The empty answer makes the screen show its "no content" message, which tells the test that the
  // first request is done.
  const { service } = await renderScreen(() => <LearningAllContentL2 initialFilter="quiz" />, {
    route: Route.Learning_AllContent,
    api: {
      LearningAllContent: {
        viewer: { id: 'u', financialEducationCenter: { filteredFinEdContent: [] } },
      },
    },
  });
  // Reads the requests afresh at each call, so that `waitFor` can poll it until the next one
  // arrives.
  const asked = () => service.requestsOf('LearningAllContent').map(({ variables }) => variables);
  await screen.findByText(/^There is currently no content/);
  await fireEvent.press(screen.getByText('Video'));
  await waitFor(() => expect(asked()).toEqual([{ type: ['quiz'] }, { type: ['video'] }]));
  // The second press on the selected chip clears the filter, so the third request has no `type` at
  // all.
  await fireEvent.press(screen.getByText('Video'));
  await waitFor(() => expect(asked()[2]).toEqual({}));
});

const image = { src: 'https://pictures.example/a.png', description: '' };
const TITLES = ['Rent', 'Loans', 'Cards', 'Taxes'];
const KINDS = ['Article', 'Video', 'Slideshow', 'Quiz'];
/**
 * Titles and kinds are paired by index: `Rent` is an article, `Loans` a video, `Cards` a slideshow
 * and `Taxes` a quiz. `contentType` is the same for all four, so a difference in how they open
 * cannot come from it.
 */
const items = TITLES.map((title, index) => ({
  __typename: `FinancialEducation${KINDS[index]}ContentItem`,
  id: title,
  title,
  contentType: 'article',
  category: 'debt',
  durationSeconds: 60,
  thumbnailImage: image,
  rectangleThumbnailImage: image,
}));

test('each item in “Readers’ Favorites” opens in the viewer for its type', async () => {
  const viewer = { financialEducationCenter: { editorsPicksContent: items } };
  const { opened } = await renderScreen(
    () => <FinEdEditorsPicksCarousel viewer={viewer as never} />,
    { route: Route.Home_Learning },
  );
  for (const title of TITLES) {
    // The count before the press lets the test wait for exactly one more opening, which keeps
    // `opened` in the order of `TITLES`.
    const { length } = opened;
    await fireEvent.press(screen.getByText(title));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
  }
  // The quiz `Taxes` opens in the slideshow viewer, too.
  const slides = { __typename: 'FinancialEducationSlideshowContentItem' };
  // `toMatchObject` compares only the fields given here. For `Taxes` it expects the type name of a
  // slideshow, so the quiz must have been converted on its way to the viewer.
  expect(opened).toMatchObject([
    { name: Route.AppModal_FinEdCenterArticleView, params: { item: { id: 'Rent' } } },
    { name: Route.AppModal_FinEdCenterVideoView, params: { item: { id: 'Loans' } } },
    { name: Route.AppModal_FinEdCenterSlideshowView, params: { item: { id: 'Cards', ...slides } } },
    { name: Route.AppModal_FinEdCenterSlideshowView, params: { item: { id: 'Taxes', ...slides } } },
  ]);
});

test('a category of the learning library lists each item only once, even the featured one', async () => {
  // A fixed draw makes the featured item predictable: 0.99 * 4 is 3.96, which rounds down to index
  // 3, `Taxes`.
  const draw = jest.spyOn(Math, 'random').mockReturnValue(0.99);
  await renderScreen(
    () => (
      <FinEdLibraryCategoryL2Screen
        category="debt"
        setNavigationOptions={jest.fn()}
        goBack={jest.fn()}
      />
    ),
    {
      route: Route.Learning_Debt,
      api: {
        LearningBudgetingContent: {
          viewer: { id: 'u', financialEducationCenter: { filteredFinEdContent: items } },
        },
      },
    },
  );
  await screen.findByText('Rent');
  const shown = screen
    .getAllByText(/^(Rent|Loans|Cards|Taxes)$/)
    .map(({ props }) => props.children);
  // The featured item comes first and is missing from its usual last place; a repeated one would
  // make a fifth entry.
  expect(shown).toEqual(['Taxes', 'Rent', 'Loans', 'Cards']);
  draw.mockRestore();
});

test('an item in the learning library shows its square picture if it has no landscape picture', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  for (const [ok, shown] of [
    [true, /wide\.png$/],
    [false, /square\.png$/],
  ] as const) {
    // The hook reads only `ok` from the response, so this partial object is enough.
    fetched.mockResolvedValue({ ok } as Response);
    const { result } = await renderHook(() =>
      useGetRectThumbnailIfAvail('/wide.png', '/square.png'),
    );
    // The hook begins with the square picture and changes to the wide one only after the answer,
    // hence the wait.
    await waitFor(() => expect(result.current).toMatch(shown));
  }
  fetched.mockRestore();
});

test('the dashboard hides the learning card if there is no content', async () => {
  const viewer = { financialEducationCenter: { financialEducationContent: [] } };
  await renderScreen(() => <FinancialEducationCenterCard viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
  });
  // `queryByText` returns null where `getByText` would throw, so it can prove that something is
  // absent.
  expect(screen.queryByText(/^Learn/)).toBeNull();
});

test('the link below the quiz of the day opens the list of all quizzes', async () => {
  // `slice(-1)` keeps only `Taxes`, the quiz.
  const financialEducationCenter = { quizCenterEntryCard: items.slice(-1) };
  const { service } = await renderScreen(LearningTabNavigator, {
    route: Route.Home_Learning,
    api: { LearningScreen: { viewer: { financialEducationCenter } }, LearningAllContent: {} },
  });
  const link = await screen.findByText('View quizzes');
  expect(screen.queryByText(/^Best in/)).toBeNull();
  await fireEvent.press(link);
  // Until the request is made, `[0]` is undefined; `?.` then makes the comparison fail and
  // `waitFor` try again, instead of a type error.
  await waitFor(() =>
    expect(service.requestsOf('LearningAllContent')[0]?.variables).toEqual({ type: ['quiz'] }),
  );
});
