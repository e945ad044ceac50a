/** Shown when the user chooses a bank that they have already linked. */
export const DUPLICATE_QUESTION = {
  getTitle: (institutionName: string): string => `You’ve already linked ${institutionName}`,
  explanation:
    'Accounts you’ve already linked won’t be added again. Continue only if you have another login there.',
  confirm: 'Link another login',
  cancel: 'Go back',
};
