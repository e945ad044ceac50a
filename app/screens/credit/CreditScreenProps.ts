/*
 * Splits the navigation callbacks of credit screens into small prop types, so a screen can declare
 * just the ones it uses.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export interface WithHeader {
  setNavigationOptions: (options: Partial<NativeStackNavigationOptions>) => void;
}

export interface WithHelp {
  navigateToCreditScoreHelpArticle: (article: { helpArticleId: string }) => void;
}

export interface WithAccounts {
  navigateToCreditScoreAccountDetail: (account: { accountIndex: number }) => void;
}
