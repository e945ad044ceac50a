import { Box, Button, Text } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { runLater } from '~/utilities/timing/runLater';

const LINES = ['Not seeing the category', 'you’re looking for?'];

// The delay before the search is reset. By then, the screen for creating a category covers the
// list, so that the user does not see the list change.
const RESET_AFTER_MS = 500;

export function NoCategoryFound({ resetFilters }: { resetFilters: () => void }) {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const create = (): void => {
    handleCreateCategory();
    runLater(resetFilters, RESET_AFTER_MS);
  };
  return (
    <Box alignItems="center" gap={3} ph={2} pt={5}>
      <Box accessible accessibilityLabel={LINES.join(' ')}>
        {LINES.map((line) => (
          <Text.ParagraphLarge key={line} align="center">
            {line}
          </Text.ParagraphLarge>
        ))}
      </Box>
      <Button iconLeft="add" label="Create A New Category" onPress={create} />
    </Box>
  );
}
