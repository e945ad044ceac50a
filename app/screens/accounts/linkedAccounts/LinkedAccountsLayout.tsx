import { Box, Card, Link, ScrollBox, Text } from '~/component-library';
import type { LinkedAccountsLayoutProps } from './LinkedAccountsLayoutProps';

/** Shows the linked accounts, followed by a card for linking another bank. */
export const LinkedAccountsLayout = ({
  children,
  onLinkInstitution,
}: LinkedAccountsLayoutProps) => (
  <ScrollBox safeBottom flex={1} p={2} pb={4} gap={3} backgroundColor="qz-color-surface-subtle">
    {children}
    <Card>
      <Box p={2.5} gap={1.5} alignItems="center">
        <Text.ParagraphRegular align="center">
          Have another institution login?
        </Text.ParagraphRegular>
        <Link label="Link another institution" onPress={onLinkInstitution} />
      </Box>
    </Card>
  </ScrollBox>
);
