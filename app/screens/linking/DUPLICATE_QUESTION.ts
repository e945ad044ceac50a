/** Asked before a bank is linked once more. */
export const DUPLICATE_QUESTION = {
  getTitle: (institutionName: string): string => `You’ve already linked ${institutionName}`,
  explanation:
    'Accounts that you’ve linked already won’t be added twice. Go on only if you have another login there.',
  confirm: 'Link another login',
  cancel: 'Go back',
};
