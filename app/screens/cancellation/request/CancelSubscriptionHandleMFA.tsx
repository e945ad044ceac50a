/*
 * Asks for the code that an automated login needs, then follows the run until it ends. The query
 * supplies the prompts, and the run watch supplies the progress and the error. What is rendered
 * depends on both, checked in this order: an error, the first load, a run in progress or nothing
 * to ask, and last the form.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box, Button, ScreenLoader } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import type { RunNavigation } from './pollMFA';
import { PromptForm } from './PromptForm';
import {
  AutomationRunStateFragmentDoc,
  CancelSubscriptionHandleMfaDocument,
  ServiceAutomationDataFragmentDoc,
} from './Request.generated';
import { useRunWatch } from './useRunWatch';
import { VerifyingCredentials } from './VerifyingCredentials';

interface Props extends RunNavigation {
  subscriptionId: number;
  goBack: () => void;
}

export function CancelSubscriptionHandleMFA({ subscriptionId, goBack, ...leads }: Props) {
  const [{ data, stale }] = useQuery({
    query: CancelSubscriptionHandleMfaDocument,
    variables: { subscriptionId },
    isEssential: true,
  });
  const run = useRunWatch(
    leads,
    getFragment(ServiceAutomationDataFragmentDoc, data?.viewer?.subscription?.service),
  );
  // Keeps the form while the data reloads, so that a code that the user is typing is not lost.
  const isSettled = Boolean(data) && !stale;
  const shown = useKeptWhile(!isSettled && !run.isVerifying, isSettled ? data : undefined);
  const subscription = shown?.viewer?.subscription;
  const prompts =
    getFragment(AutomationRunStateFragmentDoc, subscription?.cancellationTicket?.automationRunState)
      ?.prompts ?? [];
  // The length check matters because every is true for an empty list. With no prompts this is
  // false while hasNothingToType is true; with one prompt that has no input, both are true.
  const isConfirmation = prompts.length > 0 && prompts.every(({ formInput }) => !formInput);

  // If the user has no code to type, watches the automated login at once. Otherwise, watching
  // begins after the user has sent the code.
  const hasNothingToType = Boolean(shown) && prompts.every(({ formInput }) => !formInput);
  // Reads the latest run and subscription without making them dependencies of the effect. The
  // check avoids a second watch next to a running one, and a silent restart after an error.
  const follow = useEffectEvent(() => {
    if (!run.isVerifying && !run.error) run.watch(subscription, isConfirmation);
  });
  // isConfirmation is a dependency because hasNothingToType stays true when a prompt without input
  // follows an empty list, and the run must then be followed as a confirmation.
  useEffect(() => {
    if (hasNothingToType) follow();
  }, [hasNothingToType, isConfirmation]);

  if (run.error) {
    return (
      <PageWithFooter footer={<Button width="full-width" label="Try again" onPress={goBack} />}>
        <CancelSubscriptionPageHeader subscription={subscription} title="We couldn’t sign in" />
        <Box ph={3}>{run.error}</Box>
      </PageWithFooter>
    );
  }
  if (!run.isVerifying && !shown) return <ScreenLoader loading />;
  if (run.isVerifying || !subscription || prompts.length === 0) {
    return <VerifyingCredentials statusText={run.statusText} />;
  }
  // The key gives a new prompt a fresh form, so an old code isn't carried over. A reload that
  // brings the same prompt keeps the form and its text.
  return (
    <PromptForm
      key={prompts[0]?.id}
      subscription={subscription}
      prompts={prompts}
      onAnswered={() => run.watch(subscription)}
    />
  );
}
