import { Button, type ButtonProps } from '~/component-library';
import { isValidFinEdAction, type FinEdAction } from '~/models/learning/determineCtaType';
import { useBusy } from '~/utilities/react/useBusy';
import { openFinEdAction } from './openFinEdAction';

interface Props extends Pick<ButtonProps, 'width' | 'label'> {
  action: FinEdAction | null | undefined;
  close: () => void;
  /** Keeps the viewer open while the user visits an external page. */
  staysOpen?: boolean;
}

/**
 * The button for an item's call to action. If the item has none, the button shows `label` and
 * closes the viewer.
 */
export function ActionButton({ action, close, staysOpen, label, width }: Props) {
  const [, run] = useBusy();
  const act = async () => {
    if (!isValidFinEdAction(action) || ((await openFinEdAction(action, close)) && !staysOpen))
      close();
  };
  return <Button label={action?.label ?? label} width={width} onPress={() => void run(act)} />;
}
