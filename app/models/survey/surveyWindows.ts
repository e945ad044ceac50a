const FINANCIAL_IMPROVEMENT_SURVEY_DAY_5_THRESHOLD = 5;
const FINANCIAL_IMPROVEMENT_SURVEY_DAY_90_THRESHOLD = 90;
const FINANCIAL_IMPROVEMENT_SURVEY_DAY_365_THRESHOLD = 365;

/**
 * The ages of an account, in days, at which the app asks the user to take a survey. Highest first.
 */
export const SURVEY_THRESHOLDS = [
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_365_THRESHOLD,
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_90_THRESHOLD,
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_5_THRESHOLD,
];

/**
 * Returns the keys of all surveys that the account is old enough for. Answering one survey closes
 * all of them.
 */
export const getDismissiblesToDismiss = (userAgeInDays: number): string[] =>
  SURVEY_THRESHOLDS.filter((days) => userAgeInDays >= days).map(
    (days) => `day${days}_financial_improvement_survey`,
  );

export const getTrackedDismissibles = (userAgeInDays: number): string[] =>
  getDismissiblesToDismiss(userAgeInDays).map((key) => `${key}_tracked`);

interface Mark {
  stepName: string;
  outcome: string;
  timestamp: string | null;
}

/**
 * Whether the user can still answer one of the surveys. For each survey, only the newest entry in
 * `marks` counts.
 */
export const isAnyOpen = (keys: string[], marks: readonly Mark[]): boolean =>
  keys.some((key) => {
    const [latest] = marks
      .filter(({ stepName }) => stepName === key)
      .sort((a, b) => (b.timestamp ?? '').localeCompare(a.timestamp ?? ''));
    return latest?.outcome !== 'dismissed' && latest?.outcome !== 'completed';
  });
