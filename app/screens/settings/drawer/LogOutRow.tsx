/*
 * Shows the log-out button next to the app version, which is preceded by the environment's name
 * outside production.
 */
import { Button, Row, Text } from '~/component-library';
import { useAppVersion } from '~/components/debug/useAppVersion';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { useLogout } from '~/sso/useLogout';
import { capitalize } from '~/utilities/text/capitalize';

/**
 * A component of its own, so that updates from the version hook render only this text again and
 * not the whole row.
 */
const AppVersion = () => useAppVersion({ otaUpdate: true });

export function LogOutRow() {
  const { onPressLogout } = useLogout();
  const environment = getCurrentEnvironment();
  return (
    <Row justifyContent="space-between" alignItems="center" gap={2}>
      <Button
        variant="secondary"
        size="medium"
        width="auto"
        label="Log Out"
        onPress={onPressLogout}
      />
      <Text.CaptionRegular color="qz-color-text-subtle" style={{ flexShrink: 1 }}>
        {environment !== 'production' && `${capitalize(environment)} `}
        <AppVersion />
      </Text.CaptionRegular>
    </Row>
  );
}
