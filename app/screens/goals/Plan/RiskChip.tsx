/*
 * Shows which share of the income the chosen saving takes, in a color for its risk level. A press
 * opens an alert that explains the levels, with limits taken from the same RISK_BOUNDS that the
 * slider screen uses.
 */
import { Box, Chip, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { RISK_BOUNDS } from './savingsRisk';

/**
 * The keys double as the type of the variant prop, so a new risk level needs an entry here.
 */
const VARIANTS = {
  goodStart: 'successLight',
  comfortable: 'secondary',
  unaffordable: 'systemWarningLight',
} as const;

/**
 * The first item of each pair also serves as the React key in the alert, so the ranges must
 * differ.
 */
const RANGES = [
  [`0-${RISK_BOUNDS.goodStart}%`, 'A great place to start'],
  [`${RISK_BOUNDS.goodStart}-${RISK_BOUNDS.comfortable}%`, 'Ideal overall target savings rate'],
  [`More than ${RISK_BOUNDS.comfortable}%`, 'Saving more than the average'],
];

const explain = () =>
  void showAlert({
    title: 'Our Recommendation',
    buttons: [{ text: 'Got it', variant: 'primary' }],
    message: (
      <Box gap={1}>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          We’ve looked at historical savings rates and talked with our financial experts. Here’s how
          we break it down:
        </Text.ParagraphLarge>
        {RANGES.map(([range, meaning]) => (
          <Text.ParagraphRegular key={range}>
            <Text.Decoration weight="demibold">{range}</Text.Decoration> ={' '}
            <Text.Decoration color="qz-color-text-subtle">{meaning}</Text.Decoration>
          </Text.ParagraphRegular>
        ))}
      </Box>
    ),
  });

/**
 * The percentage is printed as given, without rounding, so the caller decides its precision.
 */
export const RiskChip = ({
  variant,
  selectedPercent,
}: {
  variant: keyof typeof VARIANTS;
  selectedPercent: number;
}) => (
  <Chip
    variant={VARIANTS[variant]}
    label={`is ${selectedPercent}% of your income`}
    iconRight="info"
    onPress={explain}
  />
);
