import { Toast } from '~/component-library';
import { useIsMounted } from '~/utilities/react/useIsMounted';

/**
 * Returns a function to call once an asset or debt has been added. It closes the form. If the user
 * has already left the form, it shows a message, so that they do not add the same thing again.
 */
export function useFinishAdding(onDone: () => void): (name: string) => void {
  const isMounted = useIsMounted();
  return (name) => {
    if (isMounted()) onDone();
    else Toast.show({ variant: 'success', description: `Successfully added ${name}` });
  };
}
