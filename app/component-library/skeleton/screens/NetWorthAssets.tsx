/*
 * Reuses the shared graph and list; only the text for screen readers differs.
 */
import { NetWorthHistory } from './NetWorthHistory';

export const NetWorthAssets = () => (
  <NetWorthHistory accessibilityLabel="The Net Worth Assets tab is currently loading" />
);
