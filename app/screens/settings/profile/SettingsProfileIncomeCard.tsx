/*
 * Explains why linking incomes helps and offers a button to add one. It holds no state and leaves
 * the navigation to its parent.
 */
import { Box, Button, Card, CardFooter, Text } from '~/component-library';

export const SettingsProfileIncomeCard = ({
  navigateToAddIncome,
}: {
  navigateToAddIncome: () => void;
}) => (
  <Card
    title="Income"
    footer={
      <CardFooter
        footerType="singleButton"
        button={<Button label="Add Income" onPress={navigateToAddIncome} />}
      />
    }
  >
    <Box pv={2} ph={3}>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Linking your incomes improves the accuracy of budgeting and payday view.
      </Text.ParagraphRegular>
    </Box>
  </Card>
);
