/*
 * Chooses the header button that matches the open tab. Each mode has its own small component,
 * because each one calls a different hook: the lookup builds three elements, but React mounts just
 * the selected one, so the other two hooks don't run.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { useCreateNewTransactionRule } from './rules/useCreateNewTransactionRule';

export type OrganizeMode = 'categories' | 'rules' | 'tags';

const AddButton = (props: { accessibilityLabel: string; onPress: () => void }) => (
  <ScreenHeaderButton_Deprecated icon="addCircle" {...props} />
);

/**
 * `fromModal` goes straight to the hook; the other two modes don't use it.
 */
function NewCategoryButton({ fromModal }: { fromModal: boolean }) {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal });
  return (
    <AddButton accessibilityLabel="Create new category" onPress={() => handleCreateCategory()} />
  );
}

function NewRuleButton() {
  const { createNewTransactionRule } = useCreateNewTransactionRule();
  return <AddButton accessibilityLabel="Create new rule" onPress={createNewTransactionRule} />;
}

function NewTagButton() {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'Transaction Tag Settings' });
  // The arrow function calls `createCustomTag` without arguments, so nothing that the press
  // handler receives reaches it.
  return <AddButton accessibilityLabel="Create new tag" onPress={() => createCustomTag()} />;
}

/** Shows a button that creates a category, a rule or a tag, depending on the open tab. */
export const HeaderRight = ({ mode, fromModal }: { mode: OrganizeMode; fromModal: boolean }) =>
  ({
    categories: <NewCategoryButton fromModal={fromModal} />,
    rules: <NewRuleButton />,
    tags: <NewTagButton />,
  })[mode];
