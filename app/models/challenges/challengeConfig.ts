/*
 * Holds the texts, artwork names and link of each challenge, keyed by challenge type.
 * `isChallengeType` looks a string up in the same object, so a new entry is recognized without a
 * second list. `challenge_accepted` has no subtitle, goal, duration or reward, so code that reads
 * those fields must rule it out first.
 */
import { URLS } from '~/config/URLS';
import type { ChallengeType } from './Challenge';

/** The static picture and the animation of a badge are both stored under the challenge’s type. */
const drawn = <Type extends ChallengeType>(type: Type) => ({ badgeImage: type, riveSource: type });

export const challengeConfig = {
  challenge_accepted: {
    ...drawn('challenge_accepted'),
    title: 'Challenge accepted',
    objective: 'You earned this badge by accepting a challenge.',
    // A getter reads `URLS` on each access, not once when this module loads. Spreading an entry
    // into a new object would run the getter and freeze its result.
    get url() {
      return URLS.CHALLENGES_CHALLENGE_ACCEPTED;
    },
  },
  financial_pulse: {
    ...drawn('financial_pulse'),
    title: 'Financial Pulse',
    subtitle: 'The ultimate power move: check in on your finances regularly',
    goal: 'Log in 3x',
    duration: '10 days',
    reward: 'Digital Badge',
    objective: 'You earned this badge by logging in 3x.',
    get url() {
      return URLS.CHALLENGES_FINANCIAL_PULSE;
    },
  },
  weekly_snapshot: {
    ...drawn('weekly_snapshot'),
    title: 'Weekly Snapshot',
    subtitle: 'A weekly dose of money wisdom: review your personalized spending insights',
    goal: 'Review weekly stats',
    duration: '20 days',
    reward: 'Digital Badge',
    objective: 'You earned this badge by reviewing weekly stats.',
    get url() {
      return URLS.CHALLENGES_WEEKLY_SNAPSHOT;
    },
  },
  bad_habit_breaker: {
    ...drawn('bad_habit_breaker'),
    title: 'Bad Habit Breaker',
    subtitle: 'Kick your worst spending habit: choose where you want to cut back',
    goal: 'Reduce your spending',
    duration: '30 days',
    reward: 'Digital Badge',
    objective: 'You earned this badge by reducing your spending.',
    get url() {
      return URLS.CHALLENGES_BAD_HABIT_BREAKER;
    },
  },
};

export const isChallengeType = (type: string): type is ChallengeType => type in challengeConfig;
