/*
 * Opens the modal that matches a learning item's type. The rest of the opening, such as the entry
 * point and carousel, goes along as params.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ItemOpening, SlideshowItem } from './FinEdItem';

export function navigateToItemContent({ item, ...from }: ItemOpening): void {
  switch (item.__typename) {
    case 'FinancialEducationArticleContentItem':
      return void openModal(Route.AppModal_FinEdCenterArticleView, { item, ...from });
    case 'FinancialEducationVideoContentItem':
      return void openModal(Route.AppModal_FinEdCenterVideoView, { item, ...from });
    case 'FinancialEducationSlideshowContentItem':
    // Quizzes share the slideshow's modal. The type name is rewritten to match, and the cast is
    // unchecked, so that modal must be able to handle a quiz's fields.
    case 'FinancialEducationQuizContentItem':
      return void openModal(Route.AppModal_FinEdCenterSlideshowView, {
        item: { ...item, __typename: 'FinancialEducationSlideshowContentItem' } as SlideshowItem,
        ...from,
      });
  }
}
