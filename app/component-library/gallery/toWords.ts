/**
 * Inserts spaces into a component's name, so that it can wrap. For example, `NetWorthDebt` becomes
 * `Net Worth Debt`.
 */
export const toWords = (name: string): string => name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ');
