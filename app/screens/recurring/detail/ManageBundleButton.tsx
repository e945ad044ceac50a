/*
 * Explains that a service groups its payments, and links to the page where the user can manage the
 * subscriptions. It renders nothing for other services.
 */
import { Box, Button, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { ManageBundleButton_ServiceFragmentDoc } from './SubscriptionScreen.generated';

interface Props {
  service: FragmentType<typeof ManageBundleButton_ServiceFragmentDoc> | null;
}

export function ManageBundleButton({ service }: Props) {
  // The empty object lets the destructuring work without a service. Both fields are then
  // undefined, and the check below returns null.
  const { type, cancel_url: url } =
    getFragment(ManageBundleButton_ServiceFragmentDoc, service) ?? {};
  // A bundled service without a link gets no explanation either.
  if (type !== 'bundled' || !url) return null;
  return (
    <Box gap={1.5}>
      <Text.Decoration italic color="qz-color-text-subtle">
        * This service bundles payments into grouped transactions.
      </Text.Decoration>
      <Button
        variant="secondary"
        size="medium"
        label="Manage Subscriptions"
        onPress={() => void openExternalLink(url)}
      />
    </Box>
  );
}
