/*
 * Turns the quiz answers into card results, reports them to analytics once and picks what to show:
 * an error text without a result or a credit range, one screen for a single result and another for
 * several. Tracking and screens read the same shuffled array, so the reported recommendation is
 * the one that the user sees.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Text } from '~/component-library';
import {
  getCardResults,
  getResultId,
  type CreditCardQuizAnswers,
} from '~/models/offers/creditCardQuiz';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { shuffle } from '~/utilities/values/shuffle';
import { CreditCardQuizMultipleResults } from './CreditCardQuizMultipleResults';
import { CreditCardQuizSingleResult } from './CreditCardQuizSingleResult';

interface Props {
  creditCardQuizUpdatedState: CreditCardQuizAnswers;
}

export function CreditCardQuizResults({ creditCardQuizUpdatedState: answers }: Props) {
  const { creditRange } = answers;
  // The state keeps one shuffle for as long as the screen is mounted. Shuffling in each render
  // could reorder the cards and change the recommendation while the user reads. Later changes to
  // `answers` don't alter the results either.
  const [results] = useState(() => shuffle(getCardResults(answers)));
  const [recommended] = results;

  useEffectOnce(() => {
    // Hooks must run before the early return below, so the effect repeats its check. The error
    // screen therefore sends no event.
    if (!recommended || !creditRange) return;
    trackEvent('Credit Card Quiz Complete', {
      benefit_selected: answers.desiredBenefits,
      monthly_spend: answers.monthlyExpenditure,
      primary_usage: answers.primaryUse,
      credit_range: creditRange,
      results: results.map((result) => getResultId(result, creditRange)),
      // Analytics expects the key in this spelling.
      reccomended: getResultId(recommended, creditRange),
    });
  });

  if (!recommended || !creditRange) {
    return (
      <Box flex={1} p={3} backgroundColor="qz-color-surface-default">
        <Text.HeadingRegular accessibilityRole="header">
          We're sorry! We've run into an error, please try again later!
        </Text.HeadingRegular>
      </Box>
    );
  }
  // `||` also replaces an empty name, so the heading then starts with "Hello, here are".
  const greeting = { firstName: answers.firstName || 'Hello', creditRange };
  return results.length === 1 ? (
    <CreditCardQuizSingleResult cardResult={recommended} {...greeting} />
  ) : (
    <CreditCardQuizMultipleResults cardResults={results} {...greeting} />
  );
}
