/*
 * Turns a score history, newest entry first, into an icon, a two-line message and the text of the
 * latest score.
 */
import { DateTime } from 'luxon';
import { Icon } from '~/component-library';
import type { ScorePoint } from '~/models/credit/CreditReport';

export function getCreditScoreState({
  basicCreditData,
}: {
  basicCreditData: readonly ScorePoint[] | null;
}) {
  const [latest, previous] = basicCreditData ?? [];
  const isThisMonth =
    latest && DateTime.fromISO(latest.score_date).hasSame(DateTime.now(), 'month');
  // Scores are strings, so they are converted first: '640' after '650' gives -10. The difference
  // is 0 if there is no previous score or the latest one isn't from this month.
  const difference = isThisMonth && previous ? Number(latest.score) - Number(previous.score) : 0;
  // A difference of 0 selects the down arrow here, but the returned icon is then the check circle.
  const arrow =
    difference > 0 ? (
      <Icon name="arrowCircleUp" color="green500" />
    ) : (
      <Icon name="arrowCircleDown" color="orange900" />
    );
  return {
    icon: difference ? arrow : <Icon name="checkCircle" />,
    message: `${difference ? `${difference} points` : 'No change'}\nthis month`,
    currentMonthScore: latest?.score ?? '0',
  };
}
