import { Toast } from '~/component-library';
import { useIsMounted } from '~/utilities/react/useIsMounted';

/**
 * Returns a function that closes the form after an asset or debt was added. If the user has already
 * left the form, a message confirms the addition instead.
 */
export function useFinishAdding(onDone: () => void): (name: string) => void {
  const isMounted = useIsMounted();
  return (name) => {
    if (isMounted()) onDone();
    else Toast.show({ variant: 'success', description: `Successfully added ${name}` });
  };
}
