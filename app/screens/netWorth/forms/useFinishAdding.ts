import { Toast } from '~/component-library';
import { useIsMounted } from '~/utilities/react/useIsMounted';

/** Who has left the form meanwhile is told what was added, and so doesn't add it again. */
export function useFinishAdding(onDone: () => void): (name: string) => void {
  const isMounted = useIsMounted();
  return (name) => {
    if (isMounted()) onDone();
    else Toast.show({ variant: 'success', description: `Successfully added ${name}` });
  };
}
