/*
 * Shows a horizontal row of recommended offers for the user's credit score. The outer component
 * loads the offers and the eligible categories, and the inner one turns them into cards and keeps
 * these in state. An empty selection hides the whole section, including its title.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Box, CardTitle } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { useCreditBasedOfferEligibility } from '~/state/credit/useCreditBasedOfferEligibility';
import { shuffle } from '~/utilities/values/shuffle';
import { createCardList, makeCarInsuranceFirstOffer } from './createCardList';
import { CreditOffersDocument } from './CreditOffers.generated';
import { RecommendationCard } from './RecommendationCard';

const RESHUFFLE_MS = 1_200_000;

function CreditRecommendationsInner(props: Parameters<typeof createCardList>[0]) {
  // The initializer runs only on mount, so a later change of the score or offers does not rebuild
  // the cards.
  const [cards, setCards] = useState(() => createCardList(props));
  useEffect(() => {
    // Reorders the same cards every 20 minutes while the component is mounted. Car insurance has
    // to be moved to the front again after each shuffle. The cards are keyed by slug, so they keep
    // their identity when they move.
    const timer = setInterval(
      () => setCards((shown) => makeCarInsuranceFirstOffer(shuffle(shown))),
      RESHUFFLE_MS,
    );
    return () => clearInterval(timer);
  }, []);

  if (!cards.length) return null;
  return (
    <Box mt={3} mh={-2}>
      <Box mh={2}>
        <CardTitle title="Recommendations" />
      </Box>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{
          flexDirection: 'row',
          paddingHorizontal: 16,
          paddingBottom: 8,
          gap: 16,
        }}
      >
        {cards.map((card, index) => (
          <RecommendationCard key={card.slug} {...card} index={index} />
        ))}
      </ScrollView>
    </Box>
  );
}

export function CreditRecommendations({ creditScore }: { creditScore: number }) {
  const [{ data }] = useQuery({ query: CreditOffersDocument });
  const offerCategories = useCreditBasedOfferEligibility();
  // Waits for all data, because the inner component chooses the offers only once.
  if (!data || !offerCategories) return null;
  const offers = (data.viewer?.offers ?? []).filter(
    (offer) => offer.__typename === 'CreditScorePlacementOffer',
  );
  return <CreditRecommendationsInner {...{ creditScore, offers, offerCategories }} />;
}
