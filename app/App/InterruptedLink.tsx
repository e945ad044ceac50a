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
 * Links a bank after its page has started the app again, as soon as the user is signed in. Android
 * may end the app while the user is on a bank's page.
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
