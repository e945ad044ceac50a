/*
 * Shows the selected accounts as a row of overlapping bank logos, or “All” if the data asks for
 * the empty state. Logos that do not fit are summed up in a last badge such as “+2”.
 */
import { Box, Logo, Row, Text } from '~/component-library';
import type { useAccountLogoFilter } from './useAccountLogoFilter';

/**
 * Half of the width as radius makes a circle. Both the logos and the counter use it, so they line
 * up.
 */
const BADGE = {
  width: 24,
  height: 24,
  b: 1.5,
  borderRadius: 12,
  borderColor: 'qz-component-badge-border',
  shadow: 'small',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

export function AccountsFilter({
  accountLogoData,
}: {
  accountLogoData: ReturnType<typeof useAccountLogoFilter>;
}) {
  // Screen readers get one label for the whole row, the sum of both parts: 3 logos and 2 others
  // read “5 selected”.
  const {
    accountLogos,
    showEmptyState,
    showPlusIcon,
    numberOfAdditionalAccounts: others,
  } = accountLogoData;
  if (showEmptyState) return <Text.LabelSmall>All</Text.LabelSmall>;
  return (
    <Row
      pl={1.4}
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${accountLogos.length + others} selected`}
    >
      {accountLogos.map((logo, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- two accounts may share a bank
        <Box key={index} {...BADGE} ml={-1.4}>
          <Logo source={logo} size={21} />
        </Box>
      ))}
      {showPlusIcon && (
        <Box {...BADGE} ml={-1.4} backgroundColor="qz-color-fill-subtle">
          <Text.CaptionSmall
            weight="demibold"
            allowFontScaling={false}
          >{`+${others}`}</Text.CaptionSmall>
        </Box>
      )}
    </Row>
  );
}
