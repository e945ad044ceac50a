import { useEffect, useState } from 'react';
import { bankLink } from '~/platform/bankLink/bankLink';
import type { BankLinkSuccess } from '~/platform/bankLink/types';
import type { RootState } from '~/state/store/RootState';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

const selectIsReady = ({ session, appState }: RootState): boolean =>
  Boolean(session.sessionId) &&
  session.hasDeterminedIfOnboardingNeeded &&
  appState.touchIdStatus === 'none';

const report = (error: unknown): void =>
  logger.error('An interrupted bank link could not be finished', { error });

async function finish(linkResult: BankLinkSuccess): Promise<void> {
  const { finishInterruptedLink } = await import('~/components/linking/finishInterruptedLink');
  await finishInterruptedLink(linkResult);
}

/**
 * Finishes linking a bank if Android ended the app while the user was on the bank's page. Waits
 * until the user has signed in and unlocked the app.
 */
export function InterruptedLink() {
  const isReady = useRedux(selectIsReady);
  const [linkResult, setLinkResult] = useState<BankLinkSuccess | null>(null);
  useEffect(() => void bankLink.getLaunchSuccess().then(setLinkResult, report), []);
  useEffect(() => {
    if (linkResult && isReady) finish(linkResult).catch(report);
  }, [linkResult, isReady]);
  return null;
}
