import { Icon } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';

/**
 * The last row of an `Autocomplete` list. It lets the user keep the typed text if no result fits.
 */
export const LastResult = ({ value, onPress }: { value: string; onPress: () => void }) => (
  <Pressable
    accessibilityLabel="Add option"
    accessibilityHint={`Press to select ${value}`}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    minHeight={44}
    pv={1}
    pl={1.25}
  >
    <Box
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-round"
      color="qz-component-input-fill-default"
    >
      <Icon name="add" size={10} />
    </Box>
    <Box flex={1} pl={2} pr={1.25}>
      <Text.ParagraphRegular numberOfLines={1} weight="medium" color="qz-color-text-subtle">
        Use{' '}
        <Text.ParagraphRegular weight="medium" color="qz-color-text-default">
          {value}
        </Text.ParagraphRegular>
      </Text.ParagraphRegular>
    </Box>
  </Pressable>
);
