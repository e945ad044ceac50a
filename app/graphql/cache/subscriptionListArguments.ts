/** All screens use these arguments to query subscriptions, so that they share the cached lists. */
export const VIEWER_SUBSCRIPTIONS_ARGUMENTS = { first: 300, visible: true } as const;
export const VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS = {
  first: 300,
  active: false,
  visible: true,
} as const;
