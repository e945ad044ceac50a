/*
 * Draws the card that invites the user to replay their week. `getStreaksCardDetails` chooses the
 * texts and the action from the streak and from whether there are transactions, and this component
 * only lays them out over a glow and a flame. The whole card can be pressed and does the same as
 * its button.
 */
import { Box, Button, Card, Row, Text, useMediaQueries, useTheme } from '~/component-library';
import { CARD_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { Glow } from '~/components/pictures/Glow';
import { PressArea } from '~/components/pressArea/PressArea';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getStreaksCardDetails } from './getStreaksCardDetails';
import { StreaksCard_ViewerFragmentDoc as Document } from './StreaksCard.generated';
import { StreaksFlameWithEmbers, type StreaksPlacement } from './StreaksFlameWithEmbers';

interface Props {
  viewer: FragmentType<typeof Document>;
  /**
   * Passed on to the flame, where it decides how long the embers wait.
   */
  placement?: StreaksPlacement;
}

export function StreaksCard({ viewer, placement = 'dashboard' }: Props) {
  // The hooks come before the early return below, so their order is the same in each render.
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  const isDark = useTheme().colorScheme === 'dark';
  const size = useCardPartHeight(CARD_HEIGHT);
  const { streak, transactionsCheck } = getFragment(Document, viewer);
  // Missing data hides the card. An empty list of transactions is different: the card appears and
  // offers the linked accounts.
  if (!streak || !transactionsCheck) return null;
  const details = getStreaksCardDetails({
    ...streak,
    hasTransactions: transactionsCheck.edges.length > 0,
  });

  // The order of the children matters, because later ones lie on top. The press area covers the
  // glow and the flame. The text above it ignores touches, so they reach the press area, and the
  // button's row uses `box-none` so that only the button itself takes them. Without these
  // settings, parts of the card would not respond to a press.
  return (
    <Card>
      <Box {...size} p={3} overflow="hidden" borderRadius="qz-dimension-border-radius-large">
        <Glow color="#FFBF51" opacity={isDark ? 0.25 : 0.4} x={1} y={1} radius={0.9} />
        <StreaksFlameWithEmbers placement={placement} />
        <PressArea label={details.heading} onPress={details.buttonOnPress} />
        <Box
          flexGrow={1}
          flexShrink={1}
          maxWidth={250}
          // Keeps the text away from the embers of the flame, which are closer on a narrow screen.
          mr={isNarrow ? 8.5 : 3}
          alignItems="flex-start"
          pointerEvents="none"
        >
          <Box
            ph={1.5}
            pv={0.5}
            shadow="shadow03"
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor={isDark ? 'qz-color-fill-translucent' : 'qz-color-fill-default'}
          >
            <Text.CaptionRegular accessibilityLabel={details.weekRangeAccessibilityLabel}>
              {details.weekRange}
            </Text.CaptionRegular>
          </Box>
          {/* Ignores the user's text size, because the card has a fixed height. A larger heading
              would reach the embers. */}
          <Text.HeadingRegular mt={1} allowFontScaling={false}>
            {details.heading}
          </Text.HeadingRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {details.description}
          </Text.ParagraphRegular>
        </Box>
        <Row pointerEvents="box-none">
          <Button
            size="medium"
            width="auto"
            variant={details.buttonVariant}
            iconLeft={details.buttonIcon}
            label={details.buttonLabel}
            onPress={details.buttonOnPress}
          />
        </Row>
      </Box>
    </Card>
  );
}
