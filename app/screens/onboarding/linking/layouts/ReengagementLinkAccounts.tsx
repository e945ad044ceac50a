/*
 * Builds the linking page for a returning user from the connections they already have. With none,
 * it offers two starter boxes; otherwise it lists each bank with either a linked mark or a way to
 * relink it. New links go through the parent's connect callback, while repairs go straight to the
 * account hook, so each path must see to its own refetch.
 */
import {
  Card,
  CardClickable,
  ContentRow,
  InstitutionLogo,
  ScreenTitle,
  ScrollBox,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { MissingAccountPictogram } from '../../onboardingPictograms';
import { countAccounts, DETECT, Linked, SecurityChip, useTopMargin, type BodyProps } from './parts';

/**
 * Both boxes open the same picker without options; the label does not preselect an account type.
 */
const FIRST_ACCOUNTS = [
  ['Checking', 'bankBuilding'],
  ['Credit Card', 'creditCard'],
] as const;

/**
 * The chevron of a broken row reuses this colour, so text and arrow stay the same.
 */
const RELINK = { text: 'Relink', color: 'qz-color-text-semantic-metricWarning' } as const;

/**
 * Drives both the page title and the choice of row, so the two can't disagree about what is
 * broken.
 */
const isBroken = ({ metaStatus }: BodyProps['masterAccounts'][number]) =>
  metaStatus === 'requires_attention';

/**
 * Lists the linked banks of a user who returns to onboarding. Offers to relink those with a broken
 * connection.
 */
export function ReengagementLinkAccounts(props: BodyProps) {
  const { masterAccounts, groupedAccountsRefetch, onConnectAccount } = props;
  const { updateMasterAccount } = useConnectAccount();
  // One broken connection is enough to change the title. With two working banks and one that needs
  // attention, it reads "Relink your accounts for the best experience".
  const verb = masterAccounts.some(isBroken) ? 'Relink' : 'Link';
  // `useTopMargin` is a hook called inside this JSX, so no conditional return may be added above
  // it.
  return (
    <ScrollBox flex={1}>
      <ScreenTitle
        mh={3}
        mt={useTopMargin() - 2}
        pictogram={{ isCustomPicto: <MissingAccountPictogram />, size: 'small' }}
        title={`${verb} your accounts for the best experience`}
        description={DETECT}
      />
      <SecurityChip icon="lock" label="Bank-level Security" />
      {masterAccounts.length === 0 ? (
        FIRST_ACCOUNTS.map(([label, icon]) => (
          <CardClickable
            key={label}
            mh={3}
            mb={2}
            variant="secondary"
            onPress={() => onConnectAccount()}
          >
            <ContentRow icon={icon} label={label} indicator="addCircle" />
          </CardClickable>
        ))
      ) : (
        <Card mh={3} mb={2} variant="secondary">
          {masterAccounts.map((connection) => (
            <ContentRow
              key={connection.id}
              border
              logo={<InstitutionLogo institution={connection.institution} size={36} />}
              label={connection.institution.name}
              description={countAccounts(connection.accounts.edges.length)}
              {...(isBroken(connection)
                ? {
                    value: RELINK,
                    indicator: { name: 'chevronRight', color: RELINK.color },
                    // Updates this existing connection instead of adding a new one. The refetch on
                    // success brings in the new status, which turns the row back into a linked
                    // one. Working rows get no `onPress`.
                    onPress: () =>
                      updateMasterAccount(connection, {
                        institutionConnectPurpose: 'reconnect',
                        onSuccess: groupedAccountsRefetch,
                      }),
                  }
                : { indicator: <Linked /> })}
            />
          ))}
          <ContentRow icon="add" label="Link another account" onPress={() => onConnectAccount()} />
        </Card>
      )}
    </ScrollBox>
  );
}
