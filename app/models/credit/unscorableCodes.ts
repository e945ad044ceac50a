/** The codes that the credit bureau sends instead of a score. */
export enum UnscorableCode {
  Deceased = '1',
  LackOfInformation = '4',
  TooManyRecords = '9000',
  NotEnoughRecords = '9002',
  NotEnoughHistory = '9003',
}

export const UNSCORABLE_CODES: readonly string[] = Object.values(UnscorableCode);

const TOO_LITTLE_HISTORY = "We couldn't find enough credit history to show a score yet.";

export const UNSCORABLE_REASONS: Readonly<Partial<Record<string, string>>> = {
  [UnscorableCode.Deceased]:
    "We weren't able to retrieve a score for this profile because it is listed as deceased.",
  [UnscorableCode.LackOfInformation]:
    "We weren't able to fetch your score because there isn't enough credit information on your profile to create a score.",
  [UnscorableCode.TooManyRecords]:
    "We weren't able to fetch your score because your profile contains more than 500 tradelines, inquiries and public records.",
  [UnscorableCode.NotEnoughRecords]: TOO_LITTLE_HISTORY,
  [UnscorableCode.NotEnoughHistory]: TOO_LITTLE_HISTORY,
};

/** Expects a number. For a score that is still text, search `UNSCORABLE_CODES` instead. */
export const isUnscorableCode = (value: number | null | undefined): boolean =>
  UNSCORABLE_CODES.some((code) => Number(code) === value);
