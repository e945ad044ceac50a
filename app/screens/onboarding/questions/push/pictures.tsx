/*
 * Draws the pictures for the push notification question of onboarding. `EXAMPLES` holds the sample
 * notifications, `ExampleCard` renders one of them, and `NotificationCenter` stacks them over the
 * phone outline from `GradientBorder`. The Android dialog is a separate drawing that uses none of
 * these.
 */
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Box, LogoMark, Row, Text, useTheme } from '~/component-library';
import { InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

/**
 * OnboardingPushExamplesAnimation also reads this list and derives its length from it, so a fourth
 * entry would make that animation 1500 ms longer. Each `id` serves as a React key and must stay
 * unique.
 */
export const EXAMPLES = [
  {
    id: 'upcoming-bills',
    header: 'Upcoming bills & subscription renewals',
    text: 'Your Doordash subscription renews in 5 days',
  },
  {
    id: 'unusual-transactions',
    header: 'Unusual transactions',
    text: 'Unusually large transaction detected',
  },
  {
    id: 'price-increases',
    header: 'Price increases',
    text: 'Your Spotify price increased by $4.99 per month',
  },
];

export const ExampleCard = ({ header, text }: { header: string; text: string }) => (
  <Box gap={1}>
    <Text.ParagraphLarge color="qz-color-text-subtle" weight="demibold">
      {header}
    </Text.ParagraphLarge>
    <Row
      p={1.5}
      gap={1.5}
      alignItems="center"
      borderWidth={2}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-medium"
      backgroundColor="qz-color-fill-default"
    >
      <LogoMark size={32} />
      <Text.ParagraphRegular flex={1}>{text}</Text.ParagraphRegular>
    </Row>
  </Box>
);

interface Size {
  width?: number;
  height?: number;
}

/** The upper part of a phone, which fades into the page. */
export function GradientBorder({ width = 340, height = 445 }: Size) {
  const { color } = useTheme();
  // Both fade stops use this colour and only the opacity changes: clear down to 34.4% of the
  // height, about y = 153 of 445, then solid at the bottom. The picture blends in only on a page
  // of the same colour.
  const page = color('qz-color-surface-subtle');
  // `preserveAspectRatio="none"` stretches the 340 × 445 drawing to the requested size. The fade
  // comes last because SVG paints in order, and it has to cover the outline.
  return (
    <Svg width={width} height={height} viewBox="0 0 340 445" preserveAspectRatio="none" aria-hidden>
      <Defs>
        <LinearGradient id="phoneEdge" x1="0" y1="0" x2="1" y2="0.64">
          <Stop offset="0" stopColor={color('qz-utility-gradient-alwaysSunbeam-start')} />
          <Stop offset="1" stopColor={color('qz-utility-gradient-alwaysSunbeam-end')} />
        </LinearGradient>
        <LinearGradient id="phoneFade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.344" stopColor={page} stopOpacity={0} />
          <Stop offset="1" stopColor={page} />
        </LinearGradient>
      </Defs>
      <Path
        d="M3 445V40A37 37 0 0 1 40 3H300A37 37 0 0 1 337 40V445"
        fill="none"
        stroke="url(#phoneEdge)"
        strokeWidth={6}
      />
      <Rect width={340} height={445} fill="url(#phoneFade)" />
    </Svg>
  );
}

/**
 * The outline is positioned absolutely and comes first, so the cards lie on top of its fade.
 * Taller content can stretch the box beyond `height`, but the outline keeps the given height.
 */
export const NotificationCenter = ({
  width,
  height,
  children = EXAMPLES.map((example) => <ExampleCard key={example.id} {...example} />),
}: Required<Size> & { children?: React.ReactNode }) => (
  <Box width={width} minHeight={height} alignSelf="center">
    <Box position="absolute" top={0} left={0}>
      <GradientBorder width={width} height={height} />
    </Box>
    <Box ph={3} pt={5} gap={2}>
      {children}
    </Box>
  </Box>
);

/**
 * A drawing of Android's permission dialog. The button that allows notifications is highlighted.
 */
export const NotificationPermissionsAndroid = () => (
  <Sheet width={280} height={180} viewBox="0 0 280 180">
    <Rect x={2} y={2} width={276} height={176} rx={24} fill={WHITE} />
    <InkBadge symbol="check" x={140} y={36} />
    <Path d="M56 72H224M84 88H196" />
    <Rect x={24} y={120} width={104} height={38} rx={19} fill={WHITE} />
    <Rect x={152} y={120} width={104} height={38} rx={19} fill={PANEL} />
    <Path d="M70 133L82 145M82 133L70 145M196 139L202 145L213 133" />
  </Sheet>
);
