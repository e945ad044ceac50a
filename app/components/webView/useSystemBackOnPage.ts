import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type RefObject } from 'react';
import { BackHandler } from 'react-native';
import type { WebViewHandle } from '~/platform/webView/types';

/**
 * Android's back button goes back page by page. The frame would leave the screen, and what was
 * filled in would be lost.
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
