/*
 * Holds the small pieces that surround a list of insurance quotes: a replacement logo, a hint
 * about switching and the legal footer.
 */
import { Box, Icon, Text } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { TrellisFooterFragmentDoc } from '~/mutations/insurance/TrellisQuotes.generated';

/**
 * Also used by `TrellisQuotesAds` for real service logos, so both kinds of logo take up the same
 * space.
 */
export const LOGO_SIZE = 40;

export const DefaultLogo = () => (
  <Box
    width={LOGO_SIZE}
    height={LOGO_SIZE}
    borderRadius={8}
    alignItems="center"
    justifyContent="center"
    color="qz-color-surface-subtle"
  >
    <Icon name="drive" size={20} />
  </Box>
);

export const GoodToKnowBox = () => (
  <Box p={2} gap={0.5} borderRadius={16} color="qz-color-surface-subtle">
    <Text.ParagraphRegular weight="medium">Good to know!</Text.ParagraphRegular>
    <Text.CaptionRegular color="qz-color-text-subtle">
      It typically doesn’t cost anything to switch insurance and your old provider will refund you
      any unused portion of your premium.
    </Text.CaptionRegular>
  </Box>
);

export function FooterContent(props: {
  trellisQuotes: FragmentType<typeof TrellisFooterFragmentDoc>;
}) {
  const { footerContent } = getFragment(TrellisFooterFragmentDoc, props.trellisQuotes);
  // The agency is what the heading line refers to, so without it the whole footer is left out,
  // even if there is a licence text.
  if (!footerContent?.agency) return null;
  // A missing licence text is filtered out below, which leaves two lines. The text of each line is
  // also its React key, so the lines must differ from each other.
  const lines = ['Insurance Quotes Provided by:', footerContent.agency, footerContent.licenseText];
  return (
    <Box>
      {lines.filter(Boolean).map((line) => (
        <Text.CaptionRegular key={line} align="center" color="qz-color-text-subtle">
          {line}
        </Text.CaptionRegular>
      ))}
    </Box>
  );
}
