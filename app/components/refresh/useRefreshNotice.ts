import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Toast } from '~/component-library';

/** Shows a warning if a refresh has failed, because the data on the screen may be outdated. */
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
