/*
 * Shows the other person in a sharing and a link to end it. The same card serves both sides: the
 * viewer's secondary flag picks whose details appear, which wording is used and which confirmation
 * from confirmDissolving the link opens.
 */
import { getNames } from '~/analytics/getNames';
import { Box, Card, CardFooter, ContentRow, Link, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { confirmUnlink, confirmUnshare } from './confirmDissolving';
import { SecondaryCard_ViewerFragmentDoc } from './SecondaryCard_viewer.generated';

export function SecondaryCard(props: {
  viewer: FragmentType<typeof SecondaryCard_ViewerFragmentDoc>;
}) {
  const appName = useAppName();
  const { secondary, organization } = getFragment(SecondaryCard_ViewerFragmentDoc, props.viewer);
  // A secondary viewer sees the owner, and an owner sees the secondary user. If the owner is Sam,
  // the partner reads "Shared by Sam" and "Unlink from Sam".
  const other = secondary ? organization?.primaryUser : organization?.secondaryUser;
  // Without an email address there is nobody to describe, so the whole card is left out.
  if (!other?.email) return null;

  const { firstName } = getNames(other.name);
  // Matters only on the owner's side, where any other status, including a missing one, counts as a
  // pending invite.
  const isAccepted = organization?.secondaryInviteStatus === 'ACCEPTED';
  const link = secondary ? (
    <Link label={`Unlink from ${firstName}`} onPress={() => confirmUnlink(firstName)} />
  ) : (
    <Link
      label={isAccepted ? 'Stop sharing' : 'Revoke invite'}
      onPress={() => confirmUnshare(firstName, isAccepted)}
    />
  );
  return (
    <Card
      variant="secondary"
      title="Account sharing"
      footer={<CardFooter footerType="linkCentered" link={link} />}
    >
      <ContentRow
        label={`${secondary ? 'Shared by' : 'Sharing with'} ${firstName}`}
        description={{ text: other.email, numberOfLines: 1 }}
        icon="favorite"
        border
      />
      {secondary && (
        <Box pv={2} ph={3}>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {`Unlinking will remove you from ${firstName}’s account and allow you to start over with your own personal ${appName} account.`}
          </Text.ParagraphRegular>
        </Box>
      )}
    </Card>
  );
}
