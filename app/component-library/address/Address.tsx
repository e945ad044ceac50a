import { type Ref, useContext, useImperativeHandle, useLayoutEffect } from 'react';
import { formatAddress } from '~/utilities/text/formatAddress';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useLatest } from '~/utilities/react/useLatest';
import type { ButtonVariant } from '../button/buttonThemeConfig';
import { InputContext } from '../form/InputContext';
import { Icon } from '../icons/Icon';
import { emptyLine } from '../select/emptyLine';
import { Text } from '../text/Text';
import type { AddressValidations, PostalAddress } from './PostalAddress';

interface Props {
  ref?: Ref<{ focus: () => void }> | undefined;
  /** The title of the address screen. */
  title?: string | undefined;
  placeholder?: string | undefined;
  value: PostalAddress | null | undefined;
  onChange: (address: PostalAddress) => void;
  /** Called after the user has saved the address and the address screen has closed. */
  onBlur?: (() => void) | undefined;
  saveButtonVariant?: ButtonVariant | undefined;
  extraValidations?: AddressValidations | undefined;
}

/**
 * Shows the address inside a form field. Calling `focus` on the `ref` opens the screen to edit the
 * address.
 */
export function Address({ ref, ...props }: Props) {
  const { value, placeholder } = props;
  const { setIndicator } = useContext(InputContext);
  const latest = useLatest(props);

  useImperativeHandle(
    ref,
    () => ({
      focus: () => {
        const { placeholder: _, ...params } = latest.current;
        void openModal(Route.AppModal_AddressInput, params);
      },
    }),
    [latest],
  );

  // Uses a layout effect, so that the icon appears together with the field and not a moment later.
  useLayoutEffect(() => setIndicator(<Icon name="chevronRight" />), [setIndicator]);

  return (
    <Text.ParagraphLarge
      lineHeight={20}
      color={value ? 'qz-color-text-default' : 'qz-color-text-placeholder'}
    >
      {value ? formatAddress(value) : placeholder || emptyLine}
    </Text.ParagraphLarge>
  );
}
