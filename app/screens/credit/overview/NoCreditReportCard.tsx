/*
 * Explains why the page has no report cards and tracks users without accounts. The message is
 * chosen in a fixed order: no score, no report, no accounts. If none applies, nothing is shown.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { CreditReport, ScorePoint } from '~/models/credit/CreditReport';
import { UNSCORABLE_REASONS } from '~/models/credit/unscorableCodes';
import { MessageCard } from '../MessageCard';

interface Props {
  report: CreditReport | null;
  basicScoreData: readonly ScorePoint[];
  isUnscorable: boolean;
}

function getMessage({ report, basicScoreData, isUnscorable }: Props): string | null {
  if (isUnscorable) {
    // The raw text of the first score serves as the key. A code without an entry gets the general
    // sentence.
    return (
      UNSCORABLE_REASONS[basicScoreData[0]?.score ?? ''] ??
      'Sorry, we were unable to fetch your score. This may be due to your report being locked with Experian.'
    );
  }
  if (!report) return 'There was a problem fetching your credit accounts. Please try again later.';
  return report.accounts.length
    ? null
    : 'Your credit profile shows no credit accounts. Since you have no accounts, there are no additional insights we can display.';
}

export function NoCreditReportCard(props: Props) {
  const isMissing = !props.report;
  const isEmptyArray = props.report?.accounts.length === 0;
  // Depends on two booleans instead of the report, so a new report object with the same outcome
  // does not send the event again.
  useEffect(() => {
    if (isMissing || isEmptyArray)
      trackEvent('Credit Scores User has no credit accounts', { isEmptyArray });
  }, [isMissing, isEmptyArray]);

  const message = getMessage(props);
  return message ? <MessageCard mt={2} message={message} /> : null;
}
