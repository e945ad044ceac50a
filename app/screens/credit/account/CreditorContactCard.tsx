/*
 * Shows the name, address and phone number of a creditor, or “Unknown”. The address is all or
 * nothing: one missing part hides the whole block, including the phone number.
 */
import { Box, Card, CardTitle, isPhoneNumberValid, LinkInline, Text } from '~/component-library';
import type { Creditor } from '~/models/credit/CreditReport';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';

const SUBTLE = 'qz-color-text-subtle';

export function CreditorContactCard({ contact }: { contact: Creditor | null | undefined }) {
  // The empty object lets a missing contact take the same path as one with empty fields.
  const { name, address, city, state, zipcode, phone } = contact ?? {};
  return (
    <Card variant="secondary" title={<CardTitle title="Contact Details" />}>
      <Box p={2.5} gap={0.5} alignItems="flex-start">
        {name && address && city && state && zipcode ? (
          <>
            <Text.CaptionRegular weight="demibold">{name}</Text.CaptionRegular>
            <Text.CaptionRegular color={SUBTLE}>{address}</Text.CaptionRegular>
            <Text.CaptionRegular color={SUBTLE}>
              {city}, {state} {zipcode}
            </Text.CaptionRegular>
            {!!phone && isPhoneNumberValid(phone) && (
              <LinkInline
                textType="CaptionRegular"
                color={SUBTLE}
                onPress={() => void openExternalLink(`tel:${phone}`)}
              >
                <Text.WithLinkInline>{formatPhoneNumber(phone)}</Text.WithLinkInline>.
              </LinkInline>
            )}
          </>
        ) : (
          <Text.CaptionRegular color={SUBTLE}>Unknown</Text.CaptionRegular>
        )}
      </Box>
    </Card>
  );
}
