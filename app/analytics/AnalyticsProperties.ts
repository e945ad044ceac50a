/**
 * Values are `unknown`, so check their type before using them.
 */
export type AnalyticsProperties = Record<string, unknown>;
