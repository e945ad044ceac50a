/*
 * Asks for the user's mortgage rate and leads on to one of two results. Submitting checks and
 * reports the rate, then puts it into state. An effect compares it with the market rate as soon as
 * both are there, whichever comes first, and the form is locked while the market rate is missing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Input, ScreenTitle, ScrollBoxIfNeeded, useForm } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { declareRate, isAboveMarket, type DeclaredRate } from '~/models/offers/declareRate';
import { updateUserAttributes } from '~/mutations/user/updateUserAttributes';
import { useRedux } from '~/state/store/useRedux';
import { CurrentMortgageRateDocument } from './CurrentMortgageRate.generated';

interface Props {
  navigateQualified: () => void;
  navigateUnqualified: () => void;
}

export function MortgageRate({ navigateQualified, navigateUnqualified }: Props) {
  const [{ data }] = useQuery({ query: CurrentMortgageRateDocument, isEssential: true });
  const userId = useRedux(({ session }) => session.userId);
  /**
   * The rate that the user submitted. An object, because the effect below must also run if the user
   * submits the same rate again.
   */
  const [submitted, setSubmitted] = useState<{ rate: DeclaredRate }>();
  const hasAnswer = Boolean(data);
  const isWaiting = Boolean(submitted) && !hasAnswer;

  // Reads the latest data and callbacks without being a dependency of the effect. Otherwise a
  // parent that passes new functions on each render would cause another navigation.
  const judge = useEffectEvent((rate: DeclaredRate) =>
    isAboveMarket(rate, data?.viewer?.publicMortgageRate)
      ? navigateQualified()
      : navigateUnqualified(),
  );
  useEffect(() => {
    if (submitted && hasAnswer) judge(submitted.rate);
  }, [submitted, hasAnswer]);

  const { formProps, handleSubmit } = useForm({
    inputs: { text: Input.Text.config() },
    // Each report has its own filter: the trait skips invalid rates, the saved attribute takes
    // only numbers, and the tracked event includes invalid input too.
    onSubmit: ({ text }) => {
      const rate = declareRate(text ?? '');
      if (rate !== 'invalid' && userId) setUserTraits(userId, { currentMortgageRate: rate });
      // A failed save is ignored, so it does not keep the user from the result.
      if (typeof rate === 'number')
        updateUserAttributes({ declaredMortgageRate: rate }).catch(() => {});
      trackEvent('Mortgage Rate Submitted', { rate });
      // Returns the message for the text field before the state is set, so an invalid rate leads
      // nowhere.
      if (rate === 'invalid') return { text: 'Rate must be between .01%—20.99%.' };
      setSubmitted({ rate });
      return undefined;
    },
  });
  const submit = () => {
    if (!isWaiting) void handleSubmit();
  };

  return (
    <ScrollBoxIfNeeded safeBottom keyboardShouldPersistTaps="handled">
      <Box p={3} pt={1} gap={3}>
        <ScreenTitle
          title="What’s your rate?"
          description="We’ll compare your current rate to market rates to see if you can save."
        />
        <Input.Text.Numeric
          type="decimal"
          label="Mortgage Rate"
          placeholder="6.43%"
          disabled={isWaiting}
          formProps={formProps.text}
        />
        <Button label="Continue" width="full-width" isLoading={isWaiting} onPress={submit} />
      </Box>
    </ScrollBoxIfNeeded>
  );
}
