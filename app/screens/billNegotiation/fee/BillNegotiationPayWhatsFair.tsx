/*
 * Asks which share of the savings the user will pay as a success fee. The cohort from the query
 * determines the presets and the slider's minimum. The user picks a preset or switches to the
 * slider; both write the same state, and the button passes the current percentage to `onContinue`.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Card, Row, Slider, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { Step } from '../Step';
import { BillNegotiationPayWhatsFairDocument } from './BillNegotiationPayWhatsFair.generated';
import { BillNegotiationPresetOptions } from './BillNegotiationPresetOptions';
import { getMinPrice, getPriceOptions, MAX_PRICE, PRICE_STEP } from './priceOptions';

export function BillNegotiationPayWhatsFair({
  onContinue,
}: {
  /**
   * Receives a whole percentage such as 40, not a fraction such as 0.4.
   */
  onContinue: (cutPercent: number) => void;
}) {
  const [{ data }] = useQuery({ query: BillNegotiationPayWhatsFairDocument, isEssential: true });
  // `null` means that the user hasn't chosen yet. The default can't be the initial state, because
  // it depends on the cohort, which is unknown until the query answers.
  const [chosen, setChosen] = useState<number | null>(null);
  // Nothing sets this back to false, so the slider stays once it's open. It starts at the preset
  // that was selected.
  const [isCustom, setIsCustom] = useState(false);
  // Runs once per mount, even while the query is loading. Hooks must stay above the early return
  // below, because React needs the same hooks on each render.
  useEffect(() => trackEvent('BN PayWhatsFair Seen'), []);
  // Waiting avoids showing the default presets first and then swapping them for the cohort's.
  if (!data) return null;

  const slug = data.viewer?.billNegotiationPercentageCutV1Cohort?.slug;
  const options = getPriceOptions(slug);
  // The middle preset is the default: with 30, 40 and 50, it's 40 until the user chooses. The
  // button can therefore be pressed at once.
  const selected = chosen ?? options[1];
  return (
    <Step
      title="Pay us what you think is fair"
      description="We charge a percentage of your first year’s savings as a success fee. You choose the percentage and will be charged up front if we successfully lower your bill."
      footer={<Button label="Continue" onPress={() => onContinue(selected)} />}
    >
      <Card variant="secondary">
        <Box p={1} color="qz-color-fill-accent">
          <Text.CaptionRegular
            size={12}
            weight="medium"
            align="center"
          >{`Most people pick ${options[1]}%`}</Text.CaptionRegular>
        </Box>
        <Box ph={2} pv={3}>
          {isCustom ? (
            <>
              <Text.HeadingXLarge align="center">{`${selected}%`}</Text.HeadingXLarge>
              <Text.CaptionRegular align="center" color="qz-color-text-subtle">
                of savings
              </Text.CaptionRegular>
              <Row mt={2} ph={1}>
                <Slider
                  accessibilityLabel="Share of savings"
                  accessibilityUnits="percent"
                  minimumValue={getMinPrice(slug)}
                  maximumValue={MAX_PRICE}
                  step={PRICE_STEP}
                  value={selected}
                  onValueChange={setChosen}
                />
              </Row>
            </>
          ) : (
            <BillNegotiationPresetOptions
              showCustomOption
              options={options}
              selected={selected}
              formatOption={(option) => `${option}%`}
              optionFooter="of savings"
              onClickOption={setChosen}
              onClickCustom={() => setIsCustom(true)}
            />
          )}
        </Box>
      </Card>
      <Text.ParagraphRegular align="center">
        You only pay if we save you money.
      </Text.ParagraphRegular>
    </Step>
  );
}
