/*
 * Supplies the titles and right-hand buttons for the headers of two summary lists, one for tags
 * and one for categories. Both titles go through one shared layout, so the icon, the spacing and
 * the header role for screen readers stay alike. Each button takes its create function from a hook
 * and runs it on press.
 */
import { Icon, Row, ScreenHeaderButton_Deprecated, Text, type IconName } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';

const Title = ({ icon, title }: { icon: IconName; title: string }) => (
  <Row alignItems="center" gap={1}>
    <Icon name={icon} />
    <Text.HeadingSmall size={16} accessibilityRole="header">
      {title}
    </Text.HeadingSmall>
  </Row>
);

export const TagsSummaryHeaderTitle = () => <Title icon="tag" title="Tags" />;

export const CategorySummaryHeaderTitle = () => <Title icon="moneyStack" title="Categories" />;

export function TagsSummaryHeaderRight() {
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'tagsSummaryList' });
  // The arrow function drops the press event, so `createCustomTag` is called with no arguments.
  return (
    <ScreenHeaderButton_Deprecated
      icon="addCircle"
      accessibilityLabel="Add Custom Tag"
      accessibilityHint="Open to create a custom tag"
      onPress={() => createCustomTag()}
    />
  );
}

export function CategorySummaryHeaderRight() {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  return (
    <ScreenHeaderButton_Deprecated
      icon="addCircle"
      accessibilityLabel="Add Custom Category"
      accessibilityHint="Open to create a custom category"
      onPress={() => handleCreateCategory()}
    />
  );
}
