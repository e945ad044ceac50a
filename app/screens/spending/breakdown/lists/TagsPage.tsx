/*
 * Fills in the tag-specific parts of SummaryListPage, so that the tag modals share one header and
 * one set of actions and differ in their route and content.
 */
import type { ReactNode } from 'react';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { TagsSummaryHeaderRight, TagsSummaryHeaderTitle } from './summaryHeaders';
import { SummaryListPage } from './SummaryListPage';

const navigateToManageTags = () =>
  void openModal(Route.AppModal_SettingsCategoriesAndTransactionRules, { mode: 'tags' });

/**
 * The spread hands both the route and the children on to SummaryListPage.
 */
export function TagsPage(page: { route: Route; children: ReactNode }) {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'Spending Breakdown' });
  return (
    <SummaryListPage
      {...page}
      HeaderTitle={TagsSummaryHeaderTitle}
      HeaderRight={TagsSummaryHeaderRight}
      create={{
        label: 'Create Tag',
        accessibilityHint: 'Create a new custom tag',
        // The wrapper keeps the press event from reaching createCustomTag as an argument.
        onPress: () => createCustomTag(),
      }}
      manage={{ label: 'Manage Tags', onPress: navigateToManageTags }}
    />
  );
}
