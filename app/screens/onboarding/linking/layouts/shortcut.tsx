/*
 * Renders the linking step as a card of account groups above a carousel of bank tiles. The groups
 * come ready-made from the props, and a tile reports its press through onConnectAccount. The
 * footer swaps its connect button for the continue buttons once a checking account is linked.
 */
import { Box, Card, CardSectionHeader, ContentRow, ScrollBox } from '~/component-library';
import { labelsOf } from '~/models/onboarding/customTypeToLabel';
import { InstitutionCarousel } from './institutionTiles';
import {
  AccountLine,
  ConnectButton,
  ContinueButtons,
  countAccounts,
  DETECT,
  displayName,
  FooterBox,
  Linked,
  SecurityChip,
  Title,
  type BodyProps,
  type FooterProps,
} from './parts';

/**
 * A required group shows "Required" until it holds an account. While nothing is linked, an
 * optional group is labelled as credit whatever its type; after the first link, even of a checking
 * account, it gets the label of its own type.
 */
export function Body(props: BodyProps) {
  const count = props.linkedAccounts.length;
  return (
    <ScrollBox flex={1}>
      <Title title="Link your accounts" description={DETECT} />
      <Card
        mh={3}
        mb={3}
        variant="secondary"
        sectionHeader={
          <CardSectionHeader
            label="Linked accounts"
            description={countAccounts(count)}
            variant={props.hasCheckingAccounts ? 'success' : 'primary'}
          />
        }
      >
        {props.groupedAccounts.map(({ type, required, accounts }) => (
          <Box key={type} bb={required ? 1 : 0} borderColor="qz-color-border-default">
            <ContentRow
              icon={required ? 'money' : 'creditCard'}
              label={labelsOf(!required && count === 0 ? 'credit' : type).singular}
              value={
                required && accounts.length === 0 ? { text: 'Required', weight: 'regular' } : null
              }
            />
            {accounts.map(({ institution, account }) => (
              <AccountLine
                key={account.id}
                mark={<Linked />}
                name={displayName(institution)}
                value={labelsOf(account.customType).singular}
              />
            ))}
          </Box>
        ))}
      </Card>
      <InstitutionCarousel onConnectAccount={props.onConnectAccount} />
      <SecurityChip />
    </ScrollBox>
  );
}

/**
 * Both labels of the connect button lead to the same handler. With nothing linked it offers a
 * search, and with, say, one credit card it asks for a checking account.
 */
export const Footer = (props: FooterProps) => (
  <FooterBox isRuled={props.hasCheckingAccounts}>
    {props.hasCheckingAccounts ? (
      <ContinueButtons {...props} />
    ) : (
      <ConnectButton
        {...props}
        label={props.hasAccountsLinked ? 'Connect checking to continue' : 'Search for accounts'}
      />
    )}
  </FooterBox>
);
