/*
 * Offers the switch once the device is known to support biometric unlocking. An effect first
 * stores the initial setting, and later presses go through the same `toggleTouchId` with a
 * different reason. The switch keeps no state of its own: it shows what the store holds.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { useSupportedAuthenticationType } from '~/sso/localAuthentication/useSupportedAuthenticationType';
import { useRedux } from '~/state/store/useRedux';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Switch } from '../switch/Switch';
import { Text } from '../text/Text';
import { BiometricIcon } from './BiometricIcon';

/** The row that turns biometric unlocking on or off while the user signs up or logs in. */
export function BiometricToggle({ enabledByDefault = false }: { enabledByDefault?: boolean }) {
  const supported = useSupportedAuthenticationType();
  const isToggled = useRedux(({ session }) => session.touchIdEnabled);
  const { name: page } = useRoute();

  // Runs again when `supported`, the page or the default changes. That applies the default again,
  // over a choice that the user has made, so `supported` has to keep its identity between renders.
  useEffect(() => {
    if (supported.fetching) return;
    // Turns the setting off explicitly, whatever the default is, and skips the event because no
    // switch is visible.
    if (!supported.authType) {
      toggleTouchId(false, page, 'not_supported');
      return;
    }
    toggleTouchId(enabledByDefault, page, 'default-value');
    trackEvent('Biometrics toggle viewed', { page });
  }, [supported, page, enabledByDefault]);

  // Stays below the hooks, which must run in each render. The effect still runs when nothing is
  // shown.
  if (supported.fetching || !supported.authType) return null;
  const title = `Use ${supported.authType}`;
  return (
    <Row
      ph={2}
      pv={2.5}
      b={1}
      borderColor="qz-color-border-default"
      style={ROUNDED}
      alignItems="center"
    >
      <Row flex={1} alignItems="center">
        <Box ml={0.5} mr={2}>
          <BiometricIcon type={supported.authType} />
        </Box>
        <Box flex={1}>
          <Text.LabelSmall weight="demibold">{title}</Text.LabelSmall>
          <Text.CaptionRegular color="qz-color-text-subtle" mt={0.5}>
            Save time and increase security!
          </Text.CaptionRegular>
        </Box>
      </Row>
      <Switch
        accessibilityLabel={title}
        isToggled={isToggled}
        onToggle={(enabled) => {
          trackEvent('Mobile Signup Page Biometric Toggle', { enabled, page });
          toggleTouchId(enabled, page, 'user_toggle');
        }}
      />
    </Row>
  );
}

/**
 * Can stand below the component, because it is read only during rendering, after the module has
 * loaded.
 */
const ROUNDED = { borderRadius: 8 };
