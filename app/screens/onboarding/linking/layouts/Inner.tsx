/*
 * Shows one pressable box per account type, with the linked banks of that type listed inside. The
 * parent supplies the grouped accounts, and pressing any box calls the same connect callback
 * without options, so the box does not limit what the user can link. Nothing is stored here; new
 * accounts appear once the parent passes new groups.
 */
import { CardClickable, ContentRow, ScrollBox, type IconName } from '~/component-library';
import { labelsOf } from '~/models/onboarding/customTypeToLabel';
import { useUnsupportedInstitutionSwap } from '../../onboardingCohorts';
import {
  AccountLine,
  countAccounts,
  DETECT,
  Dot,
  SecurityChip,
  Title,
  type BodyProps,
} from './parts';

/**
 * A type without an entry gets no icon.
 */
const ICONS: Record<string, IconName> = {
  checking: 'bankBuilding',
  credit: 'creditCard',
  investment: 'barChart',
  peerToPeer: 'handshake',
};

const OnboardingAccountItem = ({ name, numAccounts }: { name: string; numAccounts: number }) => (
  <AccountLine isRuled mark={<Dot />} name={name} value={countAccounts(numAccounts, 'Account')} />
);

type CategoryProps = BodyProps['groupedAccounts'][number] & { onPress: () => void };

/**
 * Shows each bank once with its number of accounts. Accounts at banks A, A and B give the lines A
 * with 2 and B with 1. Grouping goes by name, so two institutions with the same name share a line.
 */
function OnboardingAccountCategory({ type, accounts, required, onPress }: CategoryProps) {
  const names = accounts.map(({ institution }) => institution.name);
  return (
    <CardClickable mh={3} mb={2} variant="secondary" onPress={onPress}>
      <ContentRow
        icon={ICONS[type]}
        label={labelsOf(type).plural}
        description={required ? 'Required' : null}
        indicator="addCircle"
      />
      {[...new Set(names)].map((name) => (
        <OnboardingAccountItem
          key={name}
          name={name}
          numAccounts={names.filter((other) => other === name).length}
        />
      ))}
    </CardClickable>
  );
}

/** Shows a box for each type of account, with the linked banks of that type. */
export function Inner({
  groupedAccounts,
  onConnectAccount,
  headerTitle = 'Link your accounts',
  headerDescription = DETECT,
}: BodyProps) {
  useUnsupportedInstitutionSwap();
  // The type `other` stays hidden even if it has accounts. An empty group shows only if it is
  // marked `alwaysVisible`, so that the user has a box to press before linking anything.
  const shown = groupedAccounts.filter(
    ({ type, accounts, alwaysVisible }) =>
      type !== 'other' && (alwaysVisible || accounts.length > 0),
  );
  return (
    <ScrollBox flex={1}>
      <Title title={headerTitle} description={headerDescription} />
      <SecurityChip icon="lock" />
      {shown.map((group) => (
        <OnboardingAccountCategory key={group.type} {...group} onPress={() => onConnectAccount()} />
      ))}
    </ScrollBox>
  );
}
