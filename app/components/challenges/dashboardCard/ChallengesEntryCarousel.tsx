import { ScrollView } from 'react-native';
import {
  Box,
  Button,
  Card,
  Icon,
  Row,
  Text,
  useCanSpecifySnapToInterval,
} from '~/component-library';
import { PressArea } from '~/components/pressArea/PressArea';
import type { ValidationResult } from '~/models/challenges/Challenge';
import { CHALLENGES_CARD_WIDTH } from '~/models/challenges/CHALLENGES_CARD_WIDTH';
import { type CarouselCard, useCarouselCards } from '~/models/challenges/useCarouselCards';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ChallengeBadge } from '../ChallengeBadge';
import { showChallengeAccepted } from '../showChallengeAccepted';
import { useJoinChallenge } from '../useJoinChallenge';

interface Props {
  setJoinedChallenge: (challenge: ValidationResult) => void;
}

const GAP = 16;
const ROW = { gap: GAP, paddingHorizontal: GAP };

function ChallengesCarouselCard({
  type,
  label,
  image,
  description,
  duration,
  setJoinedChallenge,
}: CarouselCard & Props) {
  const { isJoining, join } = useJoinChallenge();
  const start = async () => {
    if (type === 'bad_habit_breaker') {
      await openModal(Route.AppModal_ChallengesSpendingSheet, {
        entryPoint: 'dashboard',
        onContinue: showChallengeAccepted,
      });
      return;
    }
    const challenge = await join({ type, entryPoint: 'dashboard' });
    if (!challenge) return;
    showChallengeAccepted();
    setJoinedChallenge(challenge);
  };
  const explain = () =>
    void openModal(Route.AppModal_JoinChallengeSheet, {
      challengeType: type,
      onJoinChallenge: setJoinedChallenge,
    });

  return (
    <Card width={CHALLENGES_CARD_WIDTH}>
      <Box p={2} gap={2}>
        <PressArea label={`About ${label}`} onPress={explain} />
        <Box pointerEvents="none" gap={0.5}>
          <Box mb={1}>
            <ChallengeBadge image={image} size={56} />
          </Box>
          <Text.LabelRegular>{label}</Text.LabelRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
          <Row alignItems="center" gap={0.5}>
            <Icon name="calendarToday" size={18} />
            <Text.ParagraphRegular>{duration}</Text.ParagraphRegular>
          </Row>
        </Box>
        <Button
          label="Join"
          accessibilityLabel={`Join ${label}`}
          variant="secondary"
          size="medium"
          isLoading={isJoining}
          onPress={() => void start()}
        />
      </Box>
    </Card>
  );
}

export function ChallengesEntryCarousel({ setJoinedChallenge }: Props) {
  const cards = useCarouselCards();
  const canSnap = useCanSpecifySnapToInterval();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={64}
      snapToInterval={canSnap ? CHALLENGES_CARD_WIDTH + GAP : undefined}
      contentContainerStyle={ROW}
    >
      {cards.map((card) => (
        <ChallengesCarouselCard key={card.type} {...card} setJoinedChallenge={setJoinedChallenge} />
      ))}
    </ScrollView>
  );
}
