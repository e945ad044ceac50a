const FINANCIAL_IMPROVEMENT_SURVEY_DAY_5_THRESHOLD = 5;
const FINANCIAL_IMPROVEMENT_SURVEY_DAY_90_THRESHOLD = 90;
const FINANCIAL_IMPROVEMENT_SURVEY_DAY_365_THRESHOLD = 365;

/** The ages of an account, in days, from which the survey is asked. Highest first. */
export const SURVEY_THRESHOLDS = [
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_365_THRESHOLD,
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_90_THRESHOLD,
  FINANCIAL_IMPROVEMENT_SURVEY_DAY_5_THRESHOLD,
];

/** The windows that an account has reached. One answer closes them all. */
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

/** A key's latest mark decides; of equally late ones, the first. */
export const isAnyOpen = (keys: string[], marks: readonly Mark[]): boolean =>
  keys.some((key) => {
    const [latest] = marks
      .filter(({ stepName }) => stepName === key)
      .sort((a, b) => (b.timestamp ?? '').localeCompare(a.timestamp ?? ''));
    return latest?.outcome !== 'dismissed' && latest?.outcome !== 'completed';
  });
