/** Shown when the user chooses a bank that they have already linked. */
export const DUPLICATE_QUESTION = {
  getTitle: (institutionName: string): string => `You’ve already linked ${institutionName}`,
  explanation:
    'Accounts that you’ve linked already won’t be added twice. Go on only if you have another login there.',
  confirm: 'Link another login',
  cancel: 'Go back',
};
