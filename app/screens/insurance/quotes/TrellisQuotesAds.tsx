/*
 * Lists the user's current insurance plan, if known, above the quotes and ads of other insurers.
 * The data comes from one GraphQL fragment, which the main component unpacks and passes down to
 * small row components. Pressing an offer records a click and then opens the insurer's link
 * outside the app. The footer gets the same object but reads its own fragment from it.
 */
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import {
  Box,
  Button,
  CardTitle,
  Row,
  SafeAreaBox,
  ScrollBox,
  ServiceLogo,
  Text,
} from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import {
  TrellisQuotesAndAdsFragmentDoc,
  type TrellisQuotesAndAdsFragment,
} from '~/mutations/insurance/TrellisQuotes.generated';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import type { QueryParams } from '~/utilities/links/QueryParams';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { DefaultLogo, FooterContent, GoodToKnowBox, LOGO_SIZE } from './quoteParts';

/**
 * The server may send no current plan, so null is taken out of the type here and checked once,
 * where `CurrentPlan` is rendered.
 */
type Plan = NonNullable<TrellisQuotesAndAdsFragment['currentPlan']>;
/**
 * Quotes and ads share one list and one row layout; `type` tells them apart.
 */
type Entry = TrellisQuotesAndAdsFragment['quotesAndAds'][number];

/**
 * Plans and entries may both lack a related service. The default logo has the same size, so the
 * names beside the logos stay aligned.
 */
const InsurerLogo = ({ service }: { service: (Plan | Entry)['relatedService'] }) =>
  service ? <ServiceLogo service={service} size={LOGO_SIZE} /> : <DefaultLogo />;

/**
 * The premium is passed on in cents and covers the whole term, not one month, which is why the
 * term length stands below it. A term of 1 gives 'for 1 month', and 6 gives 'for 6 months'.
 */
const CurrentPlan = ({ plan }: { plan: Plan }) => (
  <Row pb={2} gap={2} alignItems="center" bb={2} borderColor="qz-color-border-bold">
    <InsurerLogo service={plan.relatedService} />
    <Box flex={1}>
      <Text.ParagraphLarge>{plan.issuerName}</Text.ParagraphLarge>
      <Text.ParagraphRegular color="qz-color-text-subtle">Your current plan</Text.ParagraphRegular>
    </Box>
    <Box alignItems="flex-end">
      <Text.HeadingXXSmall>
        {formatCurrency({ amount: plan.totalPremiumCents })}
      </Text.HeadingXXSmall>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        for {plan.termLengthMonths} {plan.termLengthMonths === 1 ? 'month' : 'months'}
      </Text.ParagraphRegular>
    </Box>
  </Row>
);

/**
 * An ad is marked with a caption under the company's name. Several rows can have the same button
 * text, so the accessibility label adds the company to let screen reader users tell the buttons
 * apart.
 */
const OfferRow = ({ entry, onPress }: { entry: Entry; onPress: () => void }) => (
  <Row pv={2} gap={2} alignItems="center" bt={1} borderColor="qz-color-border-default">
    <InsurerLogo service={entry.relatedService} />
    <Box flex={1}>
      <Text.ParagraphLarge>{entry.companyName}</Text.ParagraphLarge>
      {entry.type === 'ad' && (
        <Text.CaptionRegular color="qz-color-text-subtle">Ad</Text.CaptionRegular>
      )}
    </Box>
    <Button
      variant="secondary"
      size="medium"
      width="auto"
      label={entry.buttonText}
      accessibilityLabel={`${entry.buttonText}, ${entry.companyName}`}
      onPress={onPress}
    />
  </Row>
);

interface Props {
  trellisQuotes: FragmentType<typeof TrellisQuotesAndAdsFragmentDoc>;
  queryParams: QueryParams | undefined;
}

export function TrellisQuotesAds({ trellisQuotes, queryParams }: Props) {
  const quotes = getFragment(TrellisQuotesAndAdsFragmentDoc, trellisQuotes);
  // `index` is the zero-based place in the combined list of quotes and ads, so changing the order
  // of the list changes what the click event reports.
  const open = ({ companyName, clickUrl }: Entry, index: number) => {
    // With a `utm_medium` of 'email' the position is 'insurance quotes from email'. Missing query
    // parameters or a missing medium give 'unknown' at the end.
    const position = `insurance quotes from ${String(queryParams?.utm_medium ?? 'unknown')}`;
    trackOfferEvent({ type: 'click', position, serviceOfferName: companyName, index });
    void openExternalLink(clickUrl);
  };
  return (
    <ScrollBox color="qz-color-surface-default">
      <SafeAreaBox edges={['bottom']}>
        <Box p={3} pt={1} gap={3}>
          <Text.HeadingSmall accessibilityRole="header">
            Your car insurance offers
          </Text.HeadingSmall>
          {quotes.currentPlan && <CurrentPlan plan={quotes.currentPlan} />}
          <Box>
            <CardTitle title="Other insurers" />
            {quotes.quotesAndAds.map((entry, index) => (
              <OfferRow key={entry.clickUrl} entry={entry} onPress={() => open(entry, index)} />
            ))}
          </Box>
          <GoodToKnowBox />
          <FooterContent trellisQuotes={quotes} />
        </Box>
      </SafeAreaBox>
    </ScrollBox>
  );
}
