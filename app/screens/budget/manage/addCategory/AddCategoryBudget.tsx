/*
 * Frames the category list in a sheet with a title and a button for creating a category. The list
 * data is loaded here and handed down together with the budget plan and source. The button starts
 * without a name, whereas the list's own create row passes on the search text.
 */
import { Box, Icon, Pressable, Row, SheetHeader, Text, useMediaQueries } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import type { AddCategoryBudgetParams } from '~/navigation/helpers/budget/budgetParams';
import { AddBudgetCategoryList } from './AddBudgetCategoryList';
import { useAddBudgetCategoryList } from './useAddBudgetCategoryList';

export function AddCategoryBudget({ budgetPlan, source }: AddCategoryBudgetParams) {
  // The sheet asks for three quarters of the screen, such as 600 of 800, and may shrink when there
  // is less room.
  const { screenHeight } = useMediaQueries();
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const categoryListData = useAddBudgetCategoryList();

  return (
    <Box height={screenHeight * 0.75} flexShrink={1}>
      <SheetHeader color="qz-color-fill-default">
        <Row alignItems="center" justifyContent="space-between">
          <Text.HeadingXXSmall accessibilityRole="header">
            Add a category budget
          </Text.HeadingXXSmall>
          <Pressable
            hitSlop={12}
            accessibilityLabel="Create a category"
            onPress={() => handleCreateCategory()}
          >
            <Icon name="addCircle" />
          </Pressable>
        </Row>
      </SheetHeader>
      <AddBudgetCategoryList {...{ budgetPlan, source, categoryListData }} />
    </Box>
  );
}
