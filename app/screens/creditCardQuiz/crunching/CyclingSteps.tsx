/*
 * Shows a list of card types that scrolls up row by row, followed by a closing row that rises into
 * view. The hook supplies animated values without units, and this component turns them into pixels
 * and opacity. Gradients over the top and bottom edges make the rows fade in and out.
 */
import { Animated } from 'react-native';
import { Box, BoxGradient, convertToRgba, Icon, Row, Text, useTheme } from '~/component-library';
import { useCyclingSteps } from './useCyclingSteps';

const STEPS = [
  'Best credit building cards',
  'Best travel credit cards',
  'Everyday cash back cards',
  'Lowest introductory APRs',
];

/**
 * Sets both the height of a row and the distance of one scroll step, so the two stay in line.
 */
const ROW_HEIGHT = 40;
const ACROSS = { position: 'absolute', left: 0, right: 0 } as const;

const Step = ({ text }: { text: string }) => (
  <Row height={ROW_HEIGHT} alignItems="center">
    <Icon name="check" />
    <Text.ParagraphRegular color="qz-color-text-default" ml={3} numberOfLines={1}>
      {text}
    </Text.ParagraphRegular>
  </Row>
);

/**
 * Scales a value to pixels. With four rows the list's factor is 3 * -40 = -120, so a progress of
 * 1/3 moves it up 40 pixels, which is one row.
 */
const shiftedBy = (value: Animated.Value, px: number) => ({
  transform: [{ translateY: Animated.multiply(value, px) }],
});

export function CyclingSteps({ onReachedEnd }: { onReachedEnd: () => void }) {
  const { progress, lift, closingOpacity, fadeOpacity } = useCyclingSteps(
    STEPS.length,
    onReachedEnd,
  );
  const surface = useTheme().color('qz-color-surface-default');
  // The surface color with zero opacity, so the gradients fade without passing through another
  // tint.
  const clear = convertToRgba(surface, 0);
  // The closing row starts at 120 and its lift of -100 brings it to 20. The gradients come after
  // the rows in order to cover them.
  return (
    <Box width="100%" height={160} overflow="hidden">
      <Box top={10} ph={8} overflow="hidden">
        <Animated.View style={shiftedBy(progress, (STEPS.length - 1) * -ROW_HEIGHT)}>
          {STEPS.map((text) => (
            <Step key={text} text={text} />
          ))}
        </Animated.View>
        <Animated.View
          style={[
            ACROSS,
            { top: 120, alignItems: 'center', opacity: closingOpacity },
            shiftedBy(lift, -100),
          ]}
        >
          <Step text="Matching your credit profile" />
        </Animated.View>
      </Box>
      <Animated.View style={[ACROSS, { top: 0, opacity: fadeOpacity }]}>
        <BoxGradient height={60} colors={[surface, surface, clear]} locations={[0, 0.3, 1]} />
      </Animated.View>
      <BoxGradient
        {...ACROSS}
        bottom={0}
        height={80}
        colors={[clear, surface, surface]}
        locations={[0, 0.5, 1]}
      />
    </Box>
  );
}
