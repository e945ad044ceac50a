/*
 * Builds the carousel’s cards from `challengeConfig`, with shorter subtitles. The cards are
 * created once, when the module loads, so they stay the same objects between renders; the hook
 * just puts them in order, in a new array on each call.
 */
import type { JoinableType } from './Challenge';
import { challengeConfig } from './challengeConfig';

function toCard(type: JoinableType, subtitle: string) {
  const { title, goal, duration, badgeImage } = challengeConfig[type];
  return { type, label: title, subtitle, description: goal, duration, image: badgeImage };
}

export type CarouselCard = ReturnType<typeof toCard>;

const PULSE = toCard('financial_pulse', 'Check in on your finances regularly');
const SNAPSHOT = toCard('weekly_snapshot', 'Review personalized spending insights');
const HABIT = toCard('bad_habit_breaker', 'Kick your worst spending habit');

export const useCarouselCards = (weeklySnapshotFirst = false): CarouselCard[] =>
  weeklySnapshotFirst ? [SNAPSHOT, HABIT, PULSE] : [PULSE, SNAPSHOT, HABIT];
