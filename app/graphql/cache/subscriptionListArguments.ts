/** With these the lists of subscriptions are asked for, so that all screens share one answer. */
export const VIEWER_SUBSCRIPTIONS_ARGUMENTS = { first: 300, visible: true } as const;
export const VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS = {
  first: 300,
  active: false,
  visible: true,
} as const;
