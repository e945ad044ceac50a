import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Toast } from '~/component-library';

/** Says that what is on screen may be out of date, after a refresh that failed. */
export function useRefreshNotice(error: Error | boolean | undefined, subject = 'this page'): void {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    Toast.show({
      variant: 'warning',
      description: `We couldn’t refresh ${subject}. Please try again.`,
    });
  });
  useEffect(() => {
    if (error) tell();
  }, [error]);
}
