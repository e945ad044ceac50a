/*
 * Shows one partner offer as a full screen with an icon, a title, an optional description and one
 * button for each action. Showing it records an impression, and a press goes either to the
 * caller's `actionHandler` or to `follow`, which records the click and then opens the action's
 * link. The GraphQL query only feeds the icon with subscription data, so the texts and buttons
 * come straight from the `offer` prop and don't wait for it.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { trackRevenue } from '~/analytics/trackRevenue';
import { Box, Button, Row, Text, useMediaQueries, useTheme } from '~/component-library';
import { htmlToComponent } from '~/components/markup/htmlToComponent';
import { MonitoringDisclosure } from '~/components/offers/MonitoringDisclosure';
import { PartnerStep } from '~/components/offers/PartnerStep';
import { useQuery } from '~/graphql/useQuery';
import { openLink } from '~/navigation/helpers/openLink';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { appendQueryParam } from '~/utilities/links/appendQueryParam';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { getOfferIconPath } from './getOfferIconPath';
import { OfferScreenV3Document } from './Offer.generated';
import { OfferIcon } from './OfferIcon';
import type { OfferRecord } from './useMobileAlerts';

interface Props {
  offer: OfferRecord;
  /** Replaces the action of every button. */
  actionHandler?: () => void;
  /** The place from which the offer was opened. It is added to the offer's links. */
  placement?: string;
}

const position = 'offer screen';

const openDisclosure = () => void openModal(Route.AppModal_AdvertiserDisclosure);

/**
 * Handles a press when the caller gave no `actionHandler`. Both click events are sent before the
 * link opens, and they carry the offer's name, so that name must stay the same as in the
 * impression sent by the screen.
 */
function follow(offerName: string, url: string, placement: string): void {
  trackEvent('OfferV3 Screen Button Clicked', { offerName, url });
  trackOfferEvent({ serviceOfferName: offerName, type: 'click', position });
  // The placement travels as `utm_campaign` on the opened link only; the event above holds the URL
  // without it.
  openLink(appendQueryParam(url, { utm_campaign: placement }));
  // The comparison ignores case but needs the whole name: 'Arbor' counts as revenue, while
  // 'ArborNoService' does not.
  if (offerName.toLowerCase() === 'arbor') void trackRevenue({ type: 'arbor' });
}

export function OfferScreenV3({ offer, actionHandler, placement = 'unknown' }: Props) {
  const { name, subscriptionId, screen } = offer;
  const { color } = useTheme();
  const isSmall = useMediaQueries().mediaHeight === 'small';
  // An offer without a subscription id pauses the query. `data` then stays undefined and the icon
  // is drawn without a subscription.
  const [{ data }] = useQuery({
    query: OfferScreenV3Document,
    variables: { subscriptionId },
    pause: !subscriptionId,
  });
  useEffectOnce(() => {
    trackEvent('OfferV3 Screen Seen', { offerName: name });
    trackOfferEvent({ serviceOfferName: name, type: 'impression', position });
  });
  // `screen` is optional in `OfferRecord`. This return has to stay below the hooks, because React
  // needs the same hooks to run on every render.
  if (!screen) return null;

  // Undefined for a name that has no icon, in which case the icon is left out and the title comes
  // first.
  const iconUrl = getOfferIconPath(name);
  const Description = isSmall ? Text.ParagraphRegular : Text.ParagraphLarge;
  return (
    <PartnerStep footer={<MonitoringDisclosure onPress={openDisclosure} />}>
      {iconUrl && (
        <OfferIcon
          color={color.modColors(screen.color ?? 'purpleBright600').base}
          iconUrl={iconUrl}
          subscription={data?.viewer?.subscription}
          size={isSmall ? 64 : 88}
        />
      )}
      <Text.HeadingSmall accessibilityRole="header">{screen.title}</Text.HeadingSmall>
      {screen.description ? <Description>{htmlToComponent(screen.description)}</Description> : null}
      <Box mt={2} gap={2}>
        {screen.actions?.map(({ title, url }) => (
          <Row key={title} justifyContent="center">
            <Button
              label={title}
              size="xLarge"
              onPress={() => (actionHandler ? actionHandler() : follow(name, url, placement))}
            />
          </Row>
        ))}
      </Box>
    </PartnerStep>
  );
}
