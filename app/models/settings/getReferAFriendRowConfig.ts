/**
 * Builds the refer-a-friend row, which has a gift badge only in the `GFPRedAlert` variant;
 * `hideBadge` keeps that badge object but sets its `showBadge` to false.
 */
export enum ReferralButtonVariant {
  Off = 'referral-button-emphasis_off',
  GFPRedAlert = 'referral-button-emphasis_GFP-red-alert',
}

export const getReferAFriendRowConfig = (variant: string, hideBadge: boolean) => ({
  text: 'Refer a friend',
  description: undefined,
  badge:
    variant === (ReferralButtonVariant.GFPRedAlert as string)
      ? ({ label: '1', iconProps: { name: 'gift' }, showBadge: !hideBadge } as const)
      : undefined,
});
