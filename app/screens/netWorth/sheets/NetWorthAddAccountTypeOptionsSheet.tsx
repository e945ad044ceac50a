/*
 * Offers two ways to add an account, linking it or entering it by hand. Either choice runs the
 * parent's callback and then closes the sheet.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ContentRow } from '~/component-library';
import { type Closable, LINK_DESCRIPTION, useChoice } from './sheetParts';

interface Props extends Closable {
  /**
   * Used only as the subtype of the analytics event, so it does not change what the sheet shows.
   */
  type: string;
  onLink: () => void;
  onAddManually: () => void;
}

export function NetWorthAddAccountTypeOptionsSheet({
  type,
  onLink,
  onAddManually,
  onRequestClose,
}: Props) {
  // One guard serves both rows, so a quick press on each still runs just the first.
  const choose = useChoice(onRequestClose);
  return (
    <Box>
      <ContentRow label={{ text: 'Choose an Option', weight: 'medium' }} border />
      <ContentRow
        icon="link"
        label="Link Account"
        description={LINK_DESCRIPTION}
        indicator="chevronRight"
        border
        onPress={choose(() => {
          // Tracked inside the guarded action, so repeated presses do not send the event again.
          trackEvent('Dizo Connect Tapped', { subtype: type });
          onLink();
        })}
      />
      <ContentRow
        icon="pencil"
        label="Add Manually"
        description={{
          text: 'Enter your account details manually and update yourself over time.',
          numberOfLines: 3,
        }}
        indicator="chevronRight"
        onPress={choose(onAddManually)}
      />
    </Box>
  );
}
