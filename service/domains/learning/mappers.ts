/**
 * Carries the viewport argument from the `User` field down to the resolver for the content.
 */
export type FinancialEducationCenter = { viewportEvents: string | null | undefined };
