/*
 * Lists the badges of challenges that the user has completed or claimed, each opening a sheet with
 * its details. The challenges are filtered and combined with their dates first, and the same badge
 * object then feeds both the row and the sheet. With no badges, or in the cohort that has
 * challenges switched off, the card disappears completely.
 */
import { Card, ContentRow } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { challengeConfig, isChallengeType } from '~/models/challenges/challengeConfig';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ChallengeBadge } from '~/components/challenges/ChallengeBadge';
import { getBadgeDates } from '~/components/challenges/getBadgeDates';
import { EarnedBadgesCard_ViewerFragmentDoc as Document } from './EarnedBadgesCard.generated';

const EARNED = new Set(['completed', 'claimed']);

export function EarnedBadgesCard({ viewer }: { viewer: FragmentType<typeof Document> }) {
  const { challenges, challengesCohort } = getFragment(Document, viewer);
  // `flatMap` filters and converts in one pass: an empty array drops a challenge. Checking
  // `isChallengeType` here also narrows the type, which the lookup in `challengeConfig` below
  // relies on.
  const badges = challenges.flatMap(({ type, status, completedDate }) =>
    isChallengeType(type) && EARNED.has(status)
      ? [{ challengeType: type, ...getBadgeDates(completedDate) }]
      : [],
  );
  if (badges.length === 0 || challengesCohort.slug === 'challenges-2025-08_off') return null;

  // The challenge type serves as the key, so it must be unique in the list. With three badges,
  // rows 0 and 1 get a border and row 2 doesn't.
  return (
    <Card title="Badges">
      {badges.map((badge, index) => (
        <ContentRow
          key={badge.challengeType}
          logo={<ChallengeBadge image={badge.challengeType} size={40} />}
          label={challengeConfig[badge.challengeType].title}
          description={badge.dateText}
          indicator="chevronRight"
          border={index < badges.length - 1}
          onPress={() => void openModal(Route.AppModal_ChallengeProfileSheet, badge)}
        />
      ))}
    </Card>
  );
}
