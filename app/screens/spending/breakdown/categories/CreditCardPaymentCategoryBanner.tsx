/*
 * Shows a banner that tells why credit card payments count as spending. Learn More opens an alert
 * with the full explanation and a button to link the card. The close button records the dismissal,
 * which makes ResolvedCategories stop showing the banner.
 */
import { Box, Icon, Pressable, Row, Text } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { showAlert } from '~/navigation/helpers/showAlert';
import { dismiss } from '~/state/dismissibles/dismiss';

/**
 * Shared by the banner and the alert, so both give the same reason.
 */
const INCLUDED =
  'To keep your spending data accurate, we’ve included these credit card payments in your totals.';

/**
 * The blank lines between the parts make them separate paragraphs in the alert.
 */
const EXPLANATION = [
  'This credit card isn’t linked to Velmor Money, so we can’t see your purchases.',
  INCLUDED,
  'If you want to leave it out of your budget or spending, ignore the transactions or link your credit card.',
].join('\n\n');

const ICON = 'qz-color-icon-alwaysDark';
const TEXT = 'qz-color-text-alwaysDark';

/**
 * Keeps no dismissed state of its own. The key passed to dismiss must be the one that
 * ResolvedCategories reads, or the banner would stay after a press on the close button.
 */
export function CreditCardPaymentCategoryBanner() {
  const { connectNewMasterAccount } = useConnectAccount();
  // The result of showAlert is dropped, because the choice is handled in the button's own onPress.
  // "Got it, thanks" has no handler, so it starts nothing here.
  const explain = () =>
    void showAlert({
      title: 'Why is this credit card payment included?',
      message: EXPLANATION,
      buttons: [
        { text: 'Got it, thanks', variant: 'primary' },
        {
          text: 'Link this credit card',
          variant: 'secondary',
          shouldWait: false,
          // Starts linking for transactions and turns off the prompt for another link, since the
          // alert is about one card.
          onPress: () =>
            connectNewMasterAccount({
              shouldPromptForAnotherLink: false,
              institutionConnectPurpose: 'transactions',
            }),
        },
      ],
    });

  return (
    <Row
      p={2}
      gap={1.5}
      alignItems="flex-start"
      bt={1}
      bb={1}
      borderColor="qz-color-border-default"
      backgroundColor="qz-color-fill-semantic-info-subtle"
    >
      <Icon name="info" color={ICON} />
      <Box flex={1} gap={1} alignItems="flex-start">
        <Text.ParagraphRegular color={TEXT}>{INCLUDED}</Text.ParagraphRegular>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="learn more about credit card payments"
          hitSlop={12}
          onPress={explain}
        >
          <Row alignItems="center" gap={0.5}>
            <Text.LabelSmall color={TEXT}>Learn More</Text.LabelSmall>
            <Icon name="arrowForward" size={16} color={ICON} />
          </Row>
        </Pressable>
      </Box>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="dismiss button on credit card payments banner"
        hitSlop={12}
        onPress={() => dismiss('creditCardPaymentCategoryBanner')}
      >
        <Icon name="close" size={20} color={ICON} />
      </Pressable>
    </Row>
  );
}
