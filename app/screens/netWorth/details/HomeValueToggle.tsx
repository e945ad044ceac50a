import { Checkbox } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { showAlert } from '~/navigation/helpers/showAlert';

interface Props {
  value?: boolean;
  /** If missing, the toggle is hidden, because it could not change anything. */
  onChange?: (value: boolean) => void;
}

/**
 * Turns automatic updates of a home's value on or off. Asks for confirmation before turning them
 * off.
 */
export function HomeValueToggle({ value = false, onChange }: Props) {
  const appName = useAppName();
  if (!onChange) return null;

  const change = (isChecked: boolean): void => {
    if (isChecked) {
      onChange(true);
      return;
    }
    void showAlert({
      title: 'Are you sure?',
      message:
        'If you toggle this off, your property value will no longer be updated automatically and you will have to manually update it yourself.',
      buttons: [
        { text: 'Yes, toggle off', variant: 'secondary', onPress: () => onChange(false) },
        { text: 'Go back', variant: 'primary' },
      ],
    });
  };
  return (
    <Checkbox
      title="Track property value automatically"
      label={`${appName} will automatically track and update the value of your property.`}
      isChecked={value}
      onChange={change}
    />
  );
}
