/*
 * Lets the user move one transaction to another category, and shows a spinner until the list of
 * categories has arrived. The transaction is read from the route's params once and then shared by
 * the heading, the list and the follow-up. `DefaultTab` makes the change. Only after it succeeds
 * does it call the follow-up and then `onRequestClose`.
 */
import { SafeAreaBox, Spinner } from '~/component-library';
import { ChangeTransactionCategoryScreenFragmentDoc } from '~/components/categories/ChangeTransactionCategoryScreen.generated';
import { useCategoryListQuery } from '~/components/categories/useCategoryListQuery';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { DefaultTab } from './DefaultTab';
import { DefaultTabSubHeader } from './DefaultTabSubHeader';
import { useFollowUpCategoryChange } from './useFollowUpCategoryChange';

interface Props {
  route: {
    params: {
      transaction: FragmentType<typeof ChangeTransactionCategoryScreenFragmentDoc>;
      /**
       * Passed on unchanged to the request that changes the category.
       */
      feedbackSource?: string;
    };
  };
  onRequestClose: () => void;
}

export function ChangeTransactionCategoryScreen({ route: { params }, onRequestClose }: Props) {
  const transaction = getFragment(ChangeTransactionCategoryScreenFragmentDoc, params.transaction);
  const data = useCategoryListQuery();
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const followUp = useFollowUpCategoryChange(transaction);

  // Must stay below the hooks, because React needs the same hooks to run on every render. The
  // spinner also remains if there is data without a viewer.
  if (!data?.viewer) {
    return (
      <SafeAreaBox
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor="qz-color-fill-default"
      >
        <Spinner size="large" accessibilityLabel="Loading" />
      </SafeAreaBox>
    );
  }
  return (
    <SafeAreaBox flex={1} edges={['top', 'right']} backgroundColor="qz-color-fill-default">
      <DefaultTabSubHeader transactionLabel={transaction.shortName} />
      <DefaultTab
        transaction={transaction}
        transactionCategories={data.viewer.transactionCategories}
        feedbackSource={params.feedbackSource}
        onPressCreateCustom={handleCreateCategory}
        onTransactionCategoryChange={followUp}
        onRequestClose={onRequestClose}
      />
    </SafeAreaBox>
  );
}
