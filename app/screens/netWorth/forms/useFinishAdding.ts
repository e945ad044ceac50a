import { Toast } from '~/component-library';
import { useIsMounted } from '~/utilities/react/useIsMounted';

/**
 * Returns a function that ends the form. A user who has already left it sees what was added, so
 * that they do not add it again.
 */
export function useFinishAdding(onDone: () => void): (name: string) => void {
  const isMounted = useIsMounted();
  return (name) => {
    if (isMounted()) onDone();
    else Toast.show({ variant: 'success', description: `Successfully added ${name}` });
  };
}
