/*
 * Turns the categories and an optional recommendation into sections, and handles a press on one of
 * them. A press goes through `change`, which blocks further presses, hands over to
 * `updateTransactionCategory` for the confirmation, the request and any error, and then lifts the
 * block. The parent hears of a change only if it succeeded.
 */
import { useMemo, useState } from 'react';
import { hapticFeedback } from '~/component-library';
import {
  type ChangeTransactionCategoryScreenFragment,
  ChangeTransactionCategorySheetFragmentDoc,
} from '~/components/categories/ChangeTransactionCategoryScreen.generated';
import { useAbTest } from '~/experiments/useAbTest';
import {
  type SettingsManageCategoriesScreen_TransactionCategoryFragment as Category,
  SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc as CategoryDoc,
} from '~/components/categories/SettingsManageCategoriesScreen_transactionCategory.generated';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getCategoryWithCategoryTypeSections } from '~/models/categories/getCategoryWithCategoryTypeSections';
import { CategoryWithCategoryTypeSectionList } from './CategoryWithCategoryTypeSectionList';
import { updateTransactionCategory } from './updateTransactionCategory';
import { useRecommendedCategory } from './useRecommendedCategory';

interface Props {
  transaction: ChangeTransactionCategoryScreenFragment;
  transactionCategories: readonly FragmentType<typeof CategoryDoc>[];
  feedbackSource?: string | undefined;
  onPressCreateCustom: () => void;
  onTransactionCategoryChange: (category: Category) => void;
  onRequestClose: () => void;
}

/** Lists the categories, and moves the transaction to the one that the user presses. */
export function DefaultTab({
  transaction,
  transactionCategories,
  feedbackSource,
  onPressCreateCustom,
  onTransactionCategoryChange,
  onRequestClose,
}: Props) {
  const current = getFragment(ChangeTransactionCategorySheetFragmentDoc, transaction);
  const { hasAiRecommendedCategory, fetchingAIRecommendation, aiRecommendedCategory } =
    useRecommendedCategory(current);
  // The sections are rebuilt only when the categories or the state of the recommendation change,
  // and not when `changingTo` does.
  const sections = useMemo(
    () =>
      getCategoryWithCategoryTypeSections(getFragment(CategoryDoc, transactionCategories), {
        hasAiRecommendedCategory,
        fetchingAIRecommendation,
        aiRecommendedCategory,
      }),
    [
      transactionCategories,
      hasAiRecommendedCategory,
      fetchingAIRecommendation,
      aiRecommendedCategory,
    ],
  );

  // The id of the category that the transaction is moving to, or undefined when no change is in
  // progress. It blocks further presses and is also passed to the list.
  const [changingTo, setChangingTo] = useState<string>();
  const change = async (transactionCategory: Category, isRecommended: boolean): Promise<void> => {
    // Allows only one change at a time, because two requests could arrive in the wrong order.
    if (changingTo) return;
    setChangingTo(transactionCategory.id);
    // Acknowledges the press and not the result: the request has not been sent yet, and a
    // confirmation may still follow.
    hapticFeedback.notificationSuccess();
    await updateTransactionCategory({
      transaction: current,
      transactionCategory,
      aiRecommendedCategory: isRecommended,
      feedbackSource,
      // Runs only after a successful change. The follow-up comes first, and then the screen is
      // asked to close.
      onTransactionCategoryChange: () => {
        onTransactionCategoryChange(transactionCategory);
        onRequestClose();
      },
    });
    // Also reached after a failed request, because `updateTransactionCategory` shows such errors
    // instead of throwing them. Otherwise the list would stay blocked and the user could not try
    // again.
    setChangingTo(undefined);
  };

  return (
    <CategoryWithCategoryTypeSectionList
      rowsToRender={transactionCategories.length}
      sections={sections}
      transactionFragment={current}
      changingTo={changingTo}
      onPress={(category, isRecommended) => void change(category, isRecommended)}
      handleCreateCustomCategory={onPressCreateCustom}
      customCategoryTopDrawerEnabled={useAbTest('customCategoryTopDrawer')}
    />
  );
}
