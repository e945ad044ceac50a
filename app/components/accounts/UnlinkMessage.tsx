/*
 * Renders fixed warning text from a constant list, so it takes no props and neither loads data nor
 * starts the unlinking itself.
 */
import { Box, Text } from '~/component-library';

/**
 * The texts double as React keys, so each must differ from the others. The bullet is added when a
 * row renders and does not belong in the entries.
 */
const LOSSES = [
  'Historical data for this account.',
  'Categorization and custom transaction edits.',
  'Alerts for bank fees, late fees, overcharges, and subscriptions.',
  'In-progress subscription cancellations tied to this account (subscriptions will remain active, and you may continue to be billed).',
];

/** Lists what the user loses by unlinking a bank. */
export const UnlinkMessage = () => (
  <Box gap={2}>
    <Box gap={1}>
      <Text.ParagraphRegular weight="demibold" color="qz-color-text-subtle">
        You will permanently lose:
      </Text.ParagraphRegular>
      {LOSSES.map((loss) => (
        <Text.ParagraphRegular key={loss} color="qz-color-text-subtle" ml={1}>
          {`• ${loss}`}
        </Text.ParagraphRegular>
      ))}
    </Box>
    <Text.ParagraphRegular color="qz-color-text-subtle">
      Unlinking is permanent and may take a few days to complete.
    </Text.ParagraphRegular>
  </Box>
);
