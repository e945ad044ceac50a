/*
 * Supplies the button that explains a field in a dialog. The icon, press handler and accessibility
 * texts are built separately from the button, so another control can take just the parts it needs,
 * as the checkbox card does with its header.
 */
import { Icon, Pressable } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { FieldInfoFragment } from './FormFields.generated';

/**
 * Adds 12 on each side of the 20-wide icon, for a touch target of 44.
 */
const HIT_SLOP = { top: 12, bottom: 12, left: 12, right: 12 };

export const getInputInfoIconIndicator = ({ title, content }: FieldInfoFragment) => ({
  element: <Icon name="info" size={20} />,
  onPress: () =>
    void showAlert({
      title,
      message: content,
      buttons: [{ text: 'Got it, thanks', variant: 'primary', closeOnPress: true }],
    }),
  accessibilityRole: 'imagebutton' as const,
  accessibilityLabel: 'More information',
  accessibilityHint: `Opens a dialog with more information about ${title}`,
});

export function InputInfoIcon({ info }: { info: FieldInfoFragment }) {
  // The icon is the button's child, so it is split off before the rest is spread as props.
  const { element, ...pressable } = getInputInfoIconIndicator(info);
  return (
    <Pressable hitSlop={HIT_SLOP} {...pressable}>
      {element}
    </Pressable>
  );
}
