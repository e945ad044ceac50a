/*
 * Decides which actions stand below the tag breakdown: opening the full list, creating a tag, or
 * both. The cohort flag picks the footer's layout and also the modal that "See more" opens. The
 * display limit lives here too, because the breakdown cuts its rows by it and the footer compares
 * the full count with it.
 */
import { Button, CardFooter, Link } from '~/component-library';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { FooterButton } from '../../FooterButton';

export const NUM_TAGS_TO_DISPLAY = 6;

const openedFrom = 'spendingBreakdown';

const navigateToTagSummaryList = (isInImprovedTagsManagementCohort: boolean) =>
  void (isInImprovedTagsManagementCohort
    ? openModal(Route.AppModal_SectionedTagsSummaryModal, { openedFrom })
    : openModal(Route.AppModal_TagsSummaryModal, { openedFrom }));

interface Props {
  isInImprovedTagsManagementCohort: boolean;
  totalNumberOfRows: number;
}

export function TagsBreakdownFooter({
  isInImprovedTagsManagementCohort,
  totalNumberOfRows,
}: Props) {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom });
  const create = () => createCustomTag();
  const seeMore = () => navigateToTagSummaryList(isInImprovedTagsManagementCohort);

  if (isInImprovedTagsManagementCohort) {
    return (
      <CardFooter
        footerType="buttonWithLinkVertical"
        button={<Button variant="secondary" label="See more" onPress={seeMore} />}
        link={<Link label="Create new tag" onPress={create} />}
      />
    );
  }
  // Outside the cohort there is room for one action. With 6 rows all of them are already visible,
  // so the button creates a tag; with 7 one is hidden, so it opens the full list.
  return totalNumberOfRows > NUM_TAGS_TO_DISPLAY ? (
    <FooterButton label="See more" onPress={seeMore} />
  ) : (
    <FooterButton label="Add custom tag" onPress={create} />
  );
}
