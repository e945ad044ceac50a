/*
 * Connects the learning tab, its category pages and its content viewers to parameter types and
 * lazy loaders. The category routes take no parameters, whereas each viewer route requires an item
 * of its own kind. `satisfies` checks the map against `ScreenLoaders` without widening it, so its
 * exact keys stay visible to code that uses it.
 */
import type {
  ArticleItem,
  ItemOpening,
  SlideshowItem,
  VideoItem,
} from '~/components/learning/FinEdItem';
import type { FinEdContentType } from '~/models/learning/vocabulary';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_Learning]: undefined;
    [Route.Learning_Budgeting]: undefined;
    [Route.Learning_Debt]: undefined;
    [Route.Learning_Credit]: undefined;
    [Route.Learning_Investing]: undefined;
    /**
     * Passing nothing and passing an object without `initialFilter` are both allowed, so the
     * screen has to cope with either.
     */
    [Route.Learning_AllContent]: { initialFilter?: FinEdContentType } | undefined;
    [Route.AppModal_FinEdCenterArticleView]: ItemOpening<ArticleItem>;
    [Route.AppModal_FinEdCenterVideoView]: ItemOpening<VideoItem>;
    [Route.AppModal_FinEdCenterSlideshowView]: ItemOpening<SlideshowItem>;
    [Route.AppModal_FinEdCenterVideoTranscript]: {
      content: VideoItem;
      /**
       * Looking the field up on `ItemOpening` keeps this type in step with the entry point that
       * the viewer routes take.
       */
      entryPoint: ItemOpening['entryPoint'];
    };
  }
}

/**
 * Four category routes get this same component with no parameters, so the parameters cannot tell
 * it which category to show.
 */
const loadCategory = async () =>
  (await import('~/screens/learning/library/FinEdLibraryCategoryL2Screen'))
    .FinEdLibraryCategoryL2Screen;

export const learning = {
  [Route.Home_Learning]: async () =>
    (await import('../learning/LearningTabNavigator')).LearningTabNavigator,
  [Route.Learning_Budgeting]: loadCategory,
  [Route.Learning_Debt]: loadCategory,
  [Route.Learning_Credit]: loadCategory,
  [Route.Learning_Investing]: loadCategory,
  [Route.Learning_AllContent]: async () =>
    (await import('~/screens/learning/library/LearningAllContentL2')).LearningAllContentL2,
  [Route.AppModal_FinEdCenterArticleView]: async () =>
    (await import('~/screens/learning/viewers/FinEdCenterArticle')).FinEdCenterArticle,
  [Route.AppModal_FinEdCenterVideoView]: async () =>
    (await import('~/screens/learning/viewers/video/FinEdCenterVideo')).FinEdCenterVideo,
  [Route.AppModal_FinEdCenterVideoTranscript]: async () =>
    (await import('~/screens/learning/viewers/video/FinEdCenterVideoTranscript'))
      .FinEdCenterVideoTranscript,
  [Route.AppModal_FinEdCenterSlideshowView]: async () =>
    (await import('~/screens/learning/viewers/slideshow/FinEdCenterSlideshow'))
      .FinEdCenterSlideshow,
} satisfies ScreenLoaders;
