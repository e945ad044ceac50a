import type { DateTime } from 'luxon';
import type { Environment } from '~/config/environments';
import type { MediaQueries } from '~/component-library';

const LONGEST_GREETED_FIRST_NAME = 15;
const LONGEST_NAME_ON_NARROW_SCREENS = 13;

export const getPeriodOfDay = ({ hour }: DateTime): string => {
  if (hour < 12) return 'Morning';
  return hour < 17 ? 'Afternoon' : 'Evening';
};

export const getDateLine = (
  now: DateTime,
  mediaWidth: MediaQueries['mediaWidth'],
  environment: Environment,
): string => {
  const date = now.toFormat(mediaWidth === 'small' ? 'MMM d' : 'EEE, MMM d');
  return environment === 'staging' ? `Demo - ${date}` : date;
};

/** On a narrow screen, a long name leaves no room for a greeting. */
export const hasRoomForGreeting = (name: string, mediaWidth: MediaQueries['mediaWidth']): boolean =>
  mediaWidth === 'large' || name.length <= LONGEST_NAME_ON_NARROW_SCREENS;

interface Steps {
  firstName: string;
  period: string;
  isNewUser: boolean;
  dateLine: string;
}

/** Returns the texts that the header shows one after another. The last one stays. */
export const getGreetingSteps = ({ firstName, period, isNewUser, dateLine }: Steps): string[] => [
  firstName.length <= LONGEST_GREETED_FIRST_NAME
    ? `Good ${period}, ${firstName}`
    : `Hello ${firstName}`,
  isNewUser ? 'Welcome' : 'Welcome Back',
  dateLine,
];
