/*
 * Draws one page of the more menu as a card with an icon, a name and an underline. It keeps no
 * state: the caller decides whether the card is focused or busy and what a press does, and the
 * card passes both states on to screen readers.
 */
import { Box, Pressable, Spinner, Text } from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import { useTabName } from '../tabs/useTabName';
import { MoreMenuIcon } from './MoreMenuIcon';

interface Props {
  route: Route;
  isFocused: boolean;
  /**
   * Swaps the icon for a spinner inside a box of fixed height, so the card keeps its size. The
   * card still accepts presses while it is busy.
   */
  isBusy: boolean;
  onPress: () => void;
}

export function MoreMenuGridCard({ route, isFocused, isBusy, onPress }: Props) {
  // Serves as both the visible text and the accessible name, so the two cannot differ.
  const label = useTabName(route);
  return (
    <Box width="44%" m={1}>
      <Pressable
        accessibilityRole="tab"
        accessibilityState={{ selected: isFocused, busy: isBusy }}
        accessibilityLabel={label}
        onPress={onPress}
      >
        <Box
          alignItems="center"
          pv={2}
          shadow="shadow03"
          borderRadius="qz-dimension-border-radius-medium"
          backgroundColor="qz-color-fill-default"
        >
          <Box height={24} justifyContent="center">
            {isBusy ? (
              <Spinner size="small" accessibilityRole="none" />
            ) : (
              <MoreMenuIcon route={route} isFocused={isFocused} />
            )}
          </Box>
          <Text.LabelSmall
            style={{ marginTop: 4 }}
            weight={isFocused ? 'medium' : 'regular'}
            color={isFocused ? 'qz-component-tabBar-text-selected' : 'qz-color-text-subtle'}
          >
            {label}
          </Text.LabelSmall>
          <Box
            width={18}
            height={2}
            mt={0.5}
            backgroundColor={isFocused ? 'qz-component-tabBar-border-selected' : 'transparent'}
          />
        </Box>
      </Pressable>
    </Box>
  );
}
