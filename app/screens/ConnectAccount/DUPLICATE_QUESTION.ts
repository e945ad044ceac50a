/** Asked before a bank is linked once more. */
export const DUPLICATE_QUESTION = {
  getTitle: (institutionName: string): string => `You’ve already linked ${institutionName}`,
  explanation:
    'Linking it again can show the same accounts and transactions twice. Go on only if you have another login there.',
  confirm: 'Link another login',
  cancel: 'Go back',
};
