import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type RefObject } from 'react';
import { BackHandler } from 'react-native';
import type { WebViewHandle } from '~/platform/webView/types';

/**
 * Lets Android's back button go back page by page, because leaving the screen would discard the
 * user's input.
 */
export function useSystemBackOnPage(
  view: RefObject<WebViewHandle | null>,
  canGoBack: boolean,
): void {
  useFocusEffect(
    useCallback(() => {
      if (!canGoBack) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        view.current?.goBack();
        return true;
      });
      return () => subscription.remove();
    }, [view, canGoBack]),
  );
}
