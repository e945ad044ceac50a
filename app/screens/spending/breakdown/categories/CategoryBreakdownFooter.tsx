/*
 * Picks the footer button under the category list. In the cohort it opens a modal with the full
 * list, whatever the number of categories; otherwise it expands or collapses the list in place.
 */
import { TOP_CATEGORIES } from '~/models/spending/getCategoryRollups';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { FooterButton } from '../../FooterButton';

const navigateToCategorySummaryList = ({ openedFrom }: { openedFrom: string }) =>
  void openModal(Route.AppModal_CategorySummaryListModal, { openedFrom });

interface Props {
  isInImprovedTagsManagementCohort: boolean;
  numCategories: number;
  showAll: boolean;
  handleToggleAll: () => void;
}

export function CategoryBreakdownFooter({ numCategories, showAll, ...footer }: Props) {
  if (footer.isInImprovedTagsManagementCohort) {
    return (
      <FooterButton
        label="See More"
        onPress={() => navigateToCategorySummaryList({ openedFrom: 'spendingBreakdown' })}
      />
    );
  }
  // At or below this limit there is no button; one more category makes it appear.
  if (numCategories <= TOP_CATEGORIES) return null;
  return (
    <FooterButton label={showAll ? 'See Less' : 'See More'} onPress={footer.handleToggleAll} />
  );
}
