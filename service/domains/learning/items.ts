/*
 * Turns the shelves of the library, which hold plain texts, into the items that the API returns.
 * Each kind of piece has its own converter, and all of them share `common` for the id, the texts
 * and the pictures. The results are mixed across categories into `ITEMS`, whose order is also the
 * order of the dashboard for a new user. Everything is computed once when the module loads, so the
 * list is the same for all users, and callers should copy it before sorting.
 */
import type {
  FinancialEducationArticleContentItem,
  FinancialEducationQuizContentItem,
  FinancialEducationSlideshowContentItem,
  FinancialEducationVideoContentItem,
} from '../../schema.generated.ts';
import { appLink } from '../../support/appLink.ts';
import { budgeting } from './library/budgeting.ts';
import { credit } from './library/credit.ts';
import { debt } from './library/debt.ts';
import { investing } from './library/investing.ts';
import {
  PICTURES,
  type Action,
  type Article,
  type Picture,
  type Quiz,
  type Story,
} from './library/pieces.ts';
import { video } from './library/video.ts';

export type Item =
  | FinancialEducationArticleContentItem
  | FinancialEducationQuizContentItem
  | FinancialEducationSlideshowContentItem
  | FinancialEducationVideoContentItem;

/**
 * An article of 300 words gets 300 / 200 × 60 = 90 seconds.
 */
const WORDS_PER_MINUTE = 200;
const SECONDS_PER_SLIDE = 12;

/**
 * The size is part of the file name, so each picture has to exist in both sizes used here: 600x600
 * and 750x600.
 */
const image = (picture: Picture, size = '600x600') => ({
  src: `pictures/${picture}-${size}.png`,
  description: PICTURES[picture],
});
const toAction = ({ label, path }: Action) => ({ label, target: appLink(path) });

/**
 * The id comes from the slug, and the events of users are stored under it. Changing a slug
 * therefore makes an item look unseen and unrated to everyone.
 */
const common = (
  category: string,
  contentType: string,
  { slug, title, description, picture }: Article | Story | Quiz | typeof video,
) => ({
  id: `finEd_${slug}`,
  contentGroupId: `finEdGroup_${category}`,
  title,
  description,
  contentType,
  category,
  thumbnailImage: image(picture),
  rectangleThumbnailImage: image(picture, '750x600'),
});

/**
 * Splits at white space, so marks such as `##` count as words too and lengthen the duration
 * slightly. The title becomes the top heading of the body, which is why the texts themselves start
 * without one.
 */
const toArticle = (category: string, article: Article): Item => ({
  __typename: 'FinancialEducationArticleContentItem',
  ...common(category, 'article', article),
  durationSeconds: Math.round((article.body.split(/\s+/).length / WORDS_PER_MINUTE) * 60),
  feedbackText: 'Was this article helpful?',
  action: toAction(article.action),
  content: { headingImage: image(article.picture), body: `# ${article.title}\n\n${article.body}` },
});

/**
 * `as const` keeps `__typename` a literal, which the union of slide types needs to tell slides
 * apart.
 */
const imageSlide = (picture: Picture, description: string) =>
  ({ __typename: 'FinancialEducationImageSlide', image: image(picture), description }) as const;

/**
 * Puts a title slide before the given slides and a closing slide with the action after them.
 * Slideshows and quizzes share it, so both begin and end alike.
 */
function framed<Slide>({ picture, action }: Story | Quiz, heading: string, between: Slide[]) {
  const slides = [
    { __typename: 'FinancialEducationTitleSlide', image: image(picture) } as const,
    ...between,
    {
      __typename: 'FinancialEducationCompleteSlide',
      image: image('celebrate'),
      heading,
      action: toAction(action),
    } as const,
  ];
  // The two added slides count as well: a story with 5 slides has 7 and takes 84 seconds.
  return { durationSeconds: slides.length * SECONDS_PER_SLIDE, content: { slides } };
}

const toSlideshow = (category: string, story: Story): Item => ({
  __typename: 'FinancialEducationSlideshowContentItem',
  ...common(category, 'slideshow', story),
  ...framed(
    story,
    'Now you know',
    story.slides.map((slide) => imageSlide(...slide)),
  ),
});

/**
 * Each question becomes two slides, the question and then its answer, so 3 questions make 6
 * slides, or 8 with the frame. `answer` is an index that starts at 0.
 */
const toQuiz = (category: string, quiz: Quiz): Item => ({
  __typename: 'FinancialEducationQuizContentItem',
  ...common(category, 'quiz', quiz),
  feedbackText: 'Did you like this quiz?',
  ...framed(
    quiz,
    'Quiz complete',
    quiz.questions.flatMap(({ question: heading, choices, answer, why }) => [
      {
        __typename: 'FinancialEducationQuestionSlide' as const,
        image: image(quiz.picture),
        heading,
        choices,
      },
      imageSlide('research', `## The answer: ${choices[answer]}\n\n${why}`),
    ]),
  ),
});

/**
 * Belongs to no shelf, so it is built on its own. The transcript joins the speech of the scenes,
 * and so follows the video when a scene changes.
 */
const videoItem: Item = {
  __typename: 'FinancialEducationVideoContentItem',
  ...common('budgeting', 'video', video),
  durationSeconds: video.seconds,
  action: toAction(video.action),
  content: {
    src: `videos/${video.slug}.webm`,
    transcript: [`# ${video.title}`, ...video.scenes.map(({ speech }) => speech)].join('\n\n'),
  },
};

/**
 * The order of the keys decides which category comes first. Each shelf becomes article, slideshow,
 * quiz, then the other articles, so that the shift below brings different types together.
 */
const shelves = Object.entries({ budgeting, debt, credit, investing }).map(([category, shelf]) => {
  const [first, ...others] = shelf.articles.map((article) => toArticle(category, article));
  return [first!, toSlideshow(category, shelf.story), toQuiz(category, shelf.quiz), ...others];
});

// Takes one item from each shelf in turn. Each shelf starts one place further than the one before,
// so that neighboring items differ in category and type.
const mixed = shelves[0]!.flatMap((_, round) =>
  shelves.map((shelf, index) => shelf[(round + index) % shelf.length]!),
);

/**
 * Puts the video second, after the first article. Four shelves of 5 items give 20, and the video
 * makes 21. The number of rounds is the length of the first shelf, so the shelves must be equally
 * long: a longer one would lose items, and a shorter one would repeat some.
 */
export const ITEMS: Item[] = mixed.toSpliced(1, 0, videoItem);

/**
 * Adds the same prefix as `common`, and the two must stay equal. A slug without an item raises no
 * error here; it only makes the filtered list shorter.
 */
const ids = (...slugs: string[]) => new Set(slugs.map((slug) => `finEd_${slug}`));

/**
 * The test for filters expects exactly five of these to be found, so update its count along with
 * this list.
 */
export const HEROES = ids(
  'first-budget',
  'pay-yourself-first',
  'avalanche-or-snowball',
  'credit-myths',
  'compounding',
);

/**
 * Covers articles, a slideshow and a quiz, and has its own count of seven in the test for filters.
 */
export const EDITORS_PICKS = ids(
  'emergency-fund',
  'fifty-thirty-twenty',
  'minimum-payments',
  'card-usage',
  'what-makes-a-score',
  'investment-fees',
  'investing-quiz',
);
