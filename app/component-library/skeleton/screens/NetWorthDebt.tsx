/*
 * Has the same layout as the assets tab, with its own text for screen readers.
 */
import { NetWorthHistory } from './NetWorthHistory';

export const NetWorthDebt = () => (
  <NetWorthHistory accessibilityLabel="The Net Worth Debt tab is currently loading" />
);
