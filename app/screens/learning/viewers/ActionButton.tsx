import { Button, type ButtonProps } from '~/component-library';
import { isValidFinEdAction, type FinEdAction } from '~/models/learning/determineCtaType';
import { useBusy } from '~/utilities/react/useBusy';
import { openFinEdAction } from './openFinEdAction';

interface Props extends Pick<ButtonProps, 'width' | 'label'> {
  action: FinEdAction | null | undefined;
  close: () => void;
  /** The viewer is still there on coming back from a page outside. */
  staysOpen?: boolean;
}

/** An item's call to action; `label` is for where there is none, and it only closes. */
export function ActionButton({ action, close, staysOpen, label, width }: Props) {
  const [, run] = useBusy();
  const act = async () => {
    if (!isValidFinEdAction(action) || ((await openFinEdAction(action, close)) && !staysOpen))
      close();
  };
  return <Button label={action?.label ?? label} width={width} onPress={() => void run(act)} />;
}
