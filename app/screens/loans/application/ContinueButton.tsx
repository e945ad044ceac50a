/*
 * Draws a “Continue” button that passes a press on only while its screen has the focus. The
 * disabled and loading states go to the button unchanged.
 */
import { Button } from '~/component-library';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';

interface Props {
  isDisabled: boolean;
  isLoading?: boolean;
  onPress: () => unknown;
}

export function ContinueButton({ onPress, ...state }: Props) {
  const navigation = useAppNavigation();
  // Ignores another tap while the next step slides in.
  const press = () => {
    if (navigation.isFocused()) onPress();
  };
  return <Button label="Continue" {...state} onPress={press} />;
}
