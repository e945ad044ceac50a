/*
 * Renders the linking step as plain text and lists, without bank tiles. Before the first link, the
 * body names the kinds of accounts that can be added; afterwards, a card lists what is linked.
 * Linking starts from the footer here, since the body does not use onConnectAccount.
 */
import {
  BannerInline,
  Box,
  Card,
  ContentRow,
  InstitutionLogo,
  Row,
  ScrollBox,
  Text,
} from '~/component-library';
import { labelsOf } from '~/models/onboarding/customTypeToLabel';
import {
  AccountLine,
  ConnectButton,
  ContinueButtons,
  DETECT,
  displayName,
  FooterBox,
  SecurityChip,
  Title,
  UNLOCK,
  type BodyProps,
  type FooterProps,
} from './parts';

/**
 * Each text is also the React key of its row, so no two entries may be the same.
 */
const OTHER_TYPES = ['Savings', 'Credit cards', 'Investments', 'Loans', 'Retirement accounts'];

const OtherTypes = () => (
  <Box mh={3} gap={1}>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      In addition to checking, you can also link:
    </Text.ParagraphLarge>
    {OTHER_TYPES.map((type) => (
      <Row key={type} ml={1} gap={1.5} alignItems="center">
        <Box
          width={3}
          height={3}
          style={{ borderRadius: 2 }}
          backgroundColor="qz-color-fill-bold"
        />
        <Text.ParagraphLarge>{type}</Text.ParagraphLarge>
      </Row>
    ))}
  </Box>
);

export function Body({ masterAccounts, linkedAccounts, hasCheckingAccounts }: BodyProps) {
  // This looks at the banks and not at their accounts. A bank that is connected but has no
  // accounts already counts, and the card then shows its header without lines.
  const isLinked = masterAccounts.length > 0;
  return (
    <ScrollBox flex={1}>
      <Title
        title={hasCheckingAccounts ? 'More accounts, more savings' : 'Link a checking account'}
        description={isLinked ? UNLOCK : DETECT}
      />
      {isLinked ? (
        <Card mh={3} variant="secondary">
          <ContentRow icon="accountBalance" label="Accounts added" border />
          {linkedAccounts.map(({ institution, account }) => (
            <AccountLine
              key={account.id}
              mark={<InstitutionLogo institution={institution} />}
              name={displayName(institution)}
              value={labelsOf(account.customType).singular}
            />
          ))}
        </Card>
      ) : (
        <OtherTypes />
      )}
      <SecurityChip />
    </ScrollBox>
  );
}

/**
 * The cases are checked from most to least complete. A checking account brings the continue
 * buttons, another account alone brings the reminder, and nothing linked brings the tip. In the
 * last two cases the button runs onPressAddMore, so onboarding cannot continue from here.
 */
export const Footer = (props: FooterProps) => (
  <FooterBox isRuled={props.hasAccountsLinked}>
    {props.hasCheckingAccounts ? (
      <ContinueButtons {...props} />
    ) : props.hasAccountsLinked ? (
      <>
        <Text.CaptionRegular mt={2} mh={3} align="center" color="qz-color-text-subtle">
          Linking at least one checking account is required
        </Text.CaptionRegular>
        <ConnectButton {...props} label="Add more accounts" />
      </>
    ) : (
      <>
        <BannerInline
          mh={3}
          mt={1}
          variant="informational"
          icon="info"
          body="{Tip: {weight: 'medium'}} By linking more accounts, you’ll unlock better insights and optimized savings opportunities."
        />
        <ConnectButton {...props} label="Link accounts" />
      </>
    )}
  </FooterBox>
);
