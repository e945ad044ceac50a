/*
 * Draws a card with a flag, a title, a description and two actions: a button that follows the
 * offer and a text that dismisses it. The card holds no state of its own. Presses go straight to
 * the handlers in the props, so the parent has to stop rendering the card after a dismissal.
 */
import { Path, Svg } from 'react-native-svg';

import {
  Box,
  Button,
  type ColorName,
  Pressable,
  Row,
  Text,
  useMediaQueries,
  useTheme,
} from '~/component-library';

interface Props {
  title: string;
  description: string;
  actionText: string;
  onActionPress: () => void;
  dismissHandler: () => void;
  color?: ColorName;
}

/**
 * `color` must be a real color value and not a token name, so `Alert` resolves the token through
 * the theme first. The first path fills the cloth faintly, and the second one strokes its outline
 * together with the pole, which continues down to y = 22. Screen readers skip the flag because it
 * is decoration.
 */
const Flag = ({ color }: { color: string }) => (
  <Svg width={20} height={24} viewBox="0 0 20 24" aria-hidden>
    <Path d="M3 3H18L14 8L18 13H3Z" fill={color} fillOpacity={0.16} />
    <Path
      d="M3 22V3H18L14 8L18 13H3"
      fill="none"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** The offer of a partner company, shown between the sections of a page. */
export function Alert({ color = 'qz-color-text-subtle', ...offer }: Props) {
  const theme = useTheme();
  // The dismiss area fills the rest of the button's row, so the screen size decides only where its
  // text sits: centered on small screens, at the right edge on others.
  const { isSmallScreen } = useMediaQueries();
  return (
    <Box p={2} backgroundColor="qz-color-fill-accent">
      <Row
        p={2}
        gap={1.5}
        alignItems="flex-start"
        backgroundColor="qz-color-fill-default"
        borderRadius="qz-dimension-border-radius-medium"
      >
        <Flag color={theme.color(color)} />
        <Box flex={1}>
          <Text.ParagraphLarge weight="medium" color={color}>
            {offer.title}
          </Text.ParagraphLarge>
          <Text.ParagraphRegular mt={1} color="qz-color-text-subtle">
            {offer.description}
          </Text.ParagraphRegular>
          <Row mt={2} alignItems="center">
            <Button size="medium" label={offer.actionText} onPress={offer.onActionPress} />
            <Pressable accessibilityRole="button" flex={1} pv={1.5} onPress={offer.dismissHandler}>
              <Text.ParagraphRegular
                color="qz-color-text-subtle"
                align={isSmallScreen ? 'center' : 'right'}
              >
                Dismiss
              </Text.ParagraphRegular>
            </Pressable>
          </Row>
        </Box>
      </Row>
    </Box>
  );
}
