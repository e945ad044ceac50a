/*
 * Shows a placeholder for the net worth card, with gray bars and a fixed drawing instead of real
 * amounts, and a button that calls `onPress`. It reads no financial data.
 */
import { Path, Rect, Svg } from 'react-native-svg';
import { Box, Button, Card, CardFooter, Icon, Row, Text, useTheme } from '~/component-library';
import {
  CARD_FOOTER_BUTTON_HEIGHT,
  CARD_HEIGHT,
} from '~/components/dashboard/chartCard/chartCardSizes';

/**
 * Shared by the bars, which take it as `Box` props, and by the drawing, which uses only its color.
 */
const BAR = {
  backgroundColor: 'qz-component-skeletonLoader-default',
  borderRadius: 'qz-dimension-border-radius-small',
} as const;

/**
 * The SVG shapes can't read theme tokens, so the colors are resolved first. The three label bars
 * end at x = 26 and the grid lines start at 42, which leaves a gap like that beside a real axis.
 * `aria-hidden` keeps screen readers away from the drawing.
 */
function BackgroundLoadingChart() {
  const { color } = useTheme();
  const [fill, stroke] = [color(BAR.backgroundColor), color('qz-color-border-default')];
  return (
    <Svg width="100%" height={71} viewBox="0 0 311 71" aria-hidden>
      {[2, 30, 58].map((y) => (
        <Rect key={y} y={y} width={26} height={11} rx={4} fill={fill} />
      ))}
      <Path d="M58.5 48.1L98 41.5L145.6 37.6L217.9 20.2L264 25.4L295.5 9V70H58.5Z" fill={fill} />
      <Path d="M42 8.5H311M42 39.5H311" stroke={stroke} strokeDasharray={[4, 4]} />
      <Path d="M42 70.5H311" stroke={stroke} />
    </Svg>
  );
}

/**
 * The content's height leaves out the footer button, so content and button together add up to
 * `CARD_HEIGHT`.
 */
export const ActivateNetWorthCard = ({ onPress }: { onPress: () => void }) => (
  <Card
    footer={
      <CardFooter
        footerType="singleButton"
        button={<Button label="Activate Net Worth" onPress={onPress} />}
      />
    }
  >
    <Box height={CARD_HEIGHT - CARD_FOOTER_BUTTON_HEIGHT} justifyContent="space-between">
      <Row pt={3} ph={3} alignItems="center" gap={1}>
        <Box flex={1} gap={1}>
          <Text.CaptionRegular color="qz-color-text-subtle">Total Net Worth</Text.CaptionRegular>
          <Box width={124} height={20} {...BAR} />
        </Box>
        <Icon name="arrowCircleUp" size={26} color="qz-color-icon-disabled" />
        <Box width={44} height={10} {...BAR} />
      </Row>
      <Box p={2}>
        <BackgroundLoadingChart />
      </Box>
    </Box>
  </Card>
);
