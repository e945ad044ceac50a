/*
 * Shows an encouraging survey result after the question about feelings, in one of four variants.
 * `faces` and `chart` put a picture above the text, while `ui` and `positive` show a card of
 * feelings instead. The survey sentence and its footnote are common to all of them.
 */
import { Box, Chip, Row, ScreenTitle, Text } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { POSITIVE_FEELINGS } from './FEELINGS';
import { Chart } from './questionPictures';
import { SurveyFaces } from './SurveyFaces';

export type FeelingsVariant = 'faces' | 'chart' | 'ui' | 'positive';

interface Props {
  variant: FeelingsVariant;
  feelings: readonly string[];
  onContinue: () => void;
}

/**
 * Only the variants with a card have an entry. For the others the lookup gives undefined, which
 * hides the card and shows the line `You’re in the right place!` instead.
 */
const CARDS: Partial<Record<FeelingsVariant, string>> = {
  ui: 'We empower people who feel:',
  positive: 'We’ll help you feel more:',
};

/**
 * Builds the inline color markup for a part of the title: `paint('4 out of 5', true)` gives `{4
 * out of 5, {color: qz-color-text-brand}}`.
 */
const paint = (text: string, isBrand: boolean) =>
  `{${text}, {color: qz-color-text-${isBrand ? 'brand' : 'default'}}}`;

/**
 * `feelings` matters only for `ui`, where the card repeats the user's own choice. The `positive`
 * card shows the fixed list.
 */
export function FeelingsAboutFinanceContinuedUI({ variant, feelings, onContinue }: Props) {
  const heading = CARDS[variant];
  // Also decides which half of the title is highlighted: the impact on financial lives for the
  // chart, `4 out of 5` for the other variants.
  const isChart = variant === 'chart';
  return (
    <AuthenticationPage
      footerButton={
        <OnboardingFooterButton
          label="Continue"
          onPress={onContinue}
          footerButtonMarginBottom={2}
          link={
            <Text.CaptionRegular color="qz-color-text-subtle">
              *Data is from an internal survey. It has not been verified by an external source
            </Text.CaptionRegular>
          }
        />
      }
    >
      <Box gap={3}>
        {variant === 'faces' && <SurveyFaces />}
        {isChart && (
          <Box alignItems="center">
            <Chart />
          </Box>
        )}
        {heading && (
          <Box
            p={3}
            gap={2}
            backgroundColor="qz-color-fill-subtle"
            borderRadius="qz-dimension-border-radius-large"
          >
            <Text.HeadingXSmall align="center">{heading}</Text.HeadingXSmall>
            <Row wrap gap={1} justifyContent="center">
              {(variant === 'ui' ? feelings : POSITIVE_FEELINGS).map((feeling) => (
                <Chip key={feeling} label={feeling} />
              ))}
            </Row>
          </Box>
        )}
        {!heading && (
          <Text.LabelRegular color="qz-color-text-subtle">
            You’re in the right place!
          </Text.LabelRegular>
        )}
        <ScreenTitle
          title={`${paint('4 out of 5', !isChart)} members surveyed said Velmor Money ${paint('positively impacted their financial lives*', isChart)}`}
        />
      </Box>
    </AuthenticationPage>
  );
}
