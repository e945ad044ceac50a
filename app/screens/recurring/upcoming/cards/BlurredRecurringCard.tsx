/*
 * Shows a card that asks the user to link more accounts, beneath made-up rows that are blurred. It
 * leaves the page once its dismissible value is set, which happens through the Dismiss link or
 * after an account was linked.
 */
import { Box, Button, Card, CardFooter, CardText, Link, Row } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { dismiss } from '~/state/dismissibles/dismiss';

/**
 * Applied to the container, so it covers all rows at once.
 */
const BLURRED = { filter: 'blur(4px)', opacity: 0.5 };
/**
 * The colors double as React keys in `Teaser`, so they must differ from each other.
 */
const ROWS = [
  { color: 'qz-color-data-primary', width: '45%' },
  { color: 'qz-color-data-secondary', width: '30%' },
] as const;

/** Placeholder rows that look like blurred charges. */
const Teaser = () => (
  <Box ph={2.5} pt={2.5} gap={1.5} style={BLURRED}>
    {ROWS.map(({ color, width }) => (
      <Row key={color} alignItems="center" gap={1.5}>
        <Box width={32} height={32} borderRadius={16} color={color} />
        <Box width={width} height={12} borderRadius={6} color="qz-color-icon-placeholder" />
        <Box flex={1} />
        <Box width={48} height={12} borderRadius={6} color="qz-color-icon-placeholder" />
      </Row>
    ))}
  </Box>
);

export function BlurredRecurringCard() {
  const { connectNewMasterAccount } = useConnectAccount();
  const link = () =>
    connectNewMasterAccount({
      shouldPromptForAnotherLink: false,
      institutionConnectPurpose: 'transactions',
      // A linked account answers the question for both tabs, so both cards are dismissed. The
      // Dismiss link below sets only the recurring value and leaves the spending card alone.
      onSuccess: () => {
        dismiss('blurredInsightsRecurring');
        dismiss('blurredInsightsSpending');
      },
    });
  return (
    <Card
      footer={
        <CardFooter
          footerType="buttonWithLinkHorizontal"
          button={<Button size="medium" label="Link an account" onPress={link} />}
          link={<Link label="Dismiss" onPress={() => dismiss('blurredInsightsRecurring')} />}
        />
      }
    >
      <Teaser />
      <CardText
        headline="Are all of your accounts linked?"
        description="Find every subscription and bill by linking all of your accounts."
      />
    </Card>
  );
}
