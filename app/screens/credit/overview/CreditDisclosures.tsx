/*
 * Lists the notes below the credit overview: how the score is calculated, that advertisers pay for
 * offers, and why transactions are monitored. The first and last are links, to a help article and
 * to a disclosure modal.
 */
import { Box, LinkInline, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { openFicoArticle } from './openFicoArticle';

/**
 * Is spread into the links, which need the text type as a prop. The plain note takes only the
 * color, because its component already sets the type.
 */
const LINE = { textType: 'CaptionRegular', color: 'qz-color-text-subtle' } as const;

export function CreditDisclosures() {
  const appName = useAppName();
  return (
    <Box mt={3} mh={1} gap={1.5}>
      <LinkInline
        {...LINE}
        accessibilityHint="Navigate to the FICO help article"
        onPress={openFicoArticle}
      >
        Calculated using <Text.WithLinkInline>FICO® Score 2</Text.WithLinkInline> by Experian.
      </LinkInline>
      <Text.CaptionRegular color={LINE.color}>
        The displayed offers are from third party advertisers from which {appName} receives
        compensation.
      </Text.CaptionRegular>
      <LinkInline
        {...LINE}
        accessibilityHint="Navigate to the Advertiser Disclosure"
        onPress={() => void openModal(Route.AppModal_AdvertiserDisclosure)}
      >
        {appName} monitors your transactions to identify ways to save you money. Tap for{' '}
        <Text.WithLinkInline>Advertiser Disclosure</Text.WithLinkInline>.
      </LinkInline>
    </Box>
  );
}
