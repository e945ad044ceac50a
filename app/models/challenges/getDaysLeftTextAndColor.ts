const WARNING = 'qz-color-text-semantic-metricWarning';
const SUBTLE = 'qz-color-text-subtle';

interface Options {
  daysLeft: number | undefined;
  status: string;
  daysLeftText: string | undefined;
  challengeType?: string;
}

export function getDaysLeftTextAndColor({
  daysLeft,
  status,
  daysLeftText,
  challengeType,
}: Options) {
  if (status === 'completed') return { daysLeftLabel: 'Completed', daysLeftColor: SUBTLE } as const;
  if (status === 'failed') return { daysLeftLabel: '0 days left', daysLeftColor: WARNING } as const;
  // A `bad_habit_breaker` challenge needs no warning in its last days, because the user only has to
  // stay below a spending limit.
  const isUrgent = daysLeft && daysLeft < 3 && challengeType !== 'bad_habit_breaker';
  return { daysLeftLabel: daysLeftText, daysLeftColor: isUrgent ? WARNING : SUBTLE } as const;
}
