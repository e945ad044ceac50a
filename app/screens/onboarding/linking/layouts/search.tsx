/*
 * Renders the linking step around search: a header, a button styled as a search field, and a grid
 * of bank tiles. Both ways of linking go through onConnectAccount, where the button asks for focus
 * on the search input and a tile may pass its bank. What is linked comes from the props, so header
 * and footer change when the parent passes new data. The only state kept here is whether the
 * account list is expanded.
 */
import { useState } from 'react';
import {
  BannerInline,
  Box,
  Card,
  ContentRow,
  Icon,
  Pressable,
  ScreenTitle,
  ScrollBox,
  Text,
} from '~/component-library';
import { labelsOf } from '~/models/onboarding/customTypeToLabel';
import { InstitutionGrid } from './institutionTiles';
import {
  AccountLine,
  ContinueButtons,
  DETECT,
  Dot,
  FooterBox,
  Linked,
  SecurityChip,
  useTopMargin,
  type BodyProps,
  type FooterProps,
} from './parts';

/**
 * The check mark needs a checking account; with just a credit card, the row shows "1 linked" and
 * no logo. Rows are keyed by account, because two accounts at one bank share the institution.
 */
function LinkedAccounts({ linkedAccounts, hasCheckingAccounts }: BodyProps) {
  // This starts collapsed and is lost when the card unmounts, which happens if linkedAccounts
  // becomes empty.
  const [expanded, setExpanded] = useState(false);
  return (
    <Card mh={3} mt={2}>
      <ContentRow
        label="Linked accounts"
        logo={hasCheckingAccounts ? <Linked /> : undefined}
        value={{
          text: `${linkedAccounts.length} linked`,
          color: 'qz-color-text-subtle',
          weight: 'regular',
        }}
        indicator={expanded ? 'chevronUp' : 'chevronDown'}
        accessibilityState={{ expanded }}
        onPress={() => setExpanded(!expanded)}
      />
      {expanded &&
        linkedAccounts.map(({ institution, account }) => (
          <AccountLine
            key={account.id}
            isRuled
            mark={<Dot />}
            name={institution.name}
            value={labelsOf(account.customType).singular}
          />
        ))}
    </Card>
  );
}

// Only looks like a text field, because a real one inside a button would take the keyboard focus.
const SearchBar = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    mh={3}
    ph={2}
    gap={1}
    minHeight={48}
    flexDirection="row"
    alignItems="center"
    borderWidth={1}
    borderColor="qz-color-icon-placeholder"
    borderRadius="qz-dimension-border-radius-medium"
    accessibilityRole="button"
    accessibilityLabel="Search for an institution"
    onPress={onPress}
  >
    <Icon name="search" />
    <Text.ParagraphLarge color="qz-color-text-subtle">Search all institutions</Text.ParagraphLarge>
  </Pressable>
);

export function Body(props: BodyProps) {
  // Together with hasCheckingAccounts, this gives three headers: the general title with chip and
  // description, the request for a checking account, or the general title above the linked
  // accounts.
  const isLinked = props.linkedAccounts.length > 0;
  return (
    <ScrollBox flex={1} backgroundColor="qz-color-fill-default">
      <Box pt={useTopMargin() - 2} pb={3} backgroundColor="qz-color-surface-subtle">
        {!isLinked && <SecurityChip />}
        <ScreenTitle
          mh={3}
          title={
            isLinked && !props.hasCheckingAccounts
              ? 'Link a checking account'
              : 'Link your accounts'
          }
          description={isLinked ? undefined : DETECT}
        />
        {isLinked && <LinkedAccounts {...props} />}
      </Box>
      <Box pv={3} gap={3}>
        <SearchBar onPress={() => props.onConnectAccount({ autoFocusSearchInput: true })} />
        <InstitutionGrid onConnectAccount={props.onConnectAccount} />
      </Box>
    </ScrollBox>
  );
}

/**
 * With nothing linked, this returns false, which React renders as nothing, so there is no footer.
 * With just a credit card, the footer holds the banner and no button, and linking goes on through
 * the body.
 */
export const Footer = (props: FooterProps) =>
  props.hasAccountsLinked && (
    <FooterBox isRuled={props.hasCheckingAccounts}>
      {props.hasCheckingAccounts ? (
        <ContinueButtons {...props} />
      ) : (
        <BannerInline
          mh={3}
          mt={2}
          variant="informational"
          icon="info"
          body="Link a checking account to proceed"
        />
      )}
    </FooterBox>
  );
