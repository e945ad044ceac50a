/*
 * Shows the only card type that the quiz found, with the picture, title and description at the top
 * and the buttons at the bottom. Users who are not sure of their credit range also get a button
 * that opens the enrollment for credit scores. Any spare height goes between the two blocks.
 */
import {
  Box,
  Button,
  Chip,
  Row,
  ScreenTitle,
  ScrollBox,
  useMediaQueries,
} from '~/component-library';
import type { CardResult, CreditRange } from '~/models/offers/creditCardQuiz';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { CreditBuilderCardImage } from '../pictures/CreditBuilderCardImage';
import { BrowseCardsButton, DisclosuresLink } from './resultControls';

interface Props {
  cardResult: CardResult;
  firstName: string;
  creditRange: CreditRange;
}

/**
 * `void` discards what `openModal` returns, so the press handler itself returns nothing.
 */
const enroll = () =>
  void openModal(Route.AppModal_CreditScoreEnroll, { enrollmentPath: 'DeepLink' });

export function CreditCardQuizSingleResult({ cardResult, firstName, creditRange }: Props) {
  // The content takes at least 85% of the screen's height: on a screen 800 high, that is 680.
  // Longer content grows beyond this and scrolls.
  const { screenHeight, isSmallScreen } = useMediaQueries();
  // Besides showing the extra button, this tightens the margin above the browse button. That
  // margin is 1 with the extra button or on a small screen, and 5 otherwise.
  const offersMonitoring = creditRange === 'not_sure';
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox safeBottom>
        <Box
          minHeight={screenHeight * 0.85}
          width="90%"
          alignSelf="center"
          justifyContent="space-between"
        >
          <Box mt={3}>
            <CreditBuilderCardImage cardResult={cardResult} isSingleResult />
            <Row width={200} mv={2}>
              <Chip label="Our recommendation" variant="primary" />
            </Row>
            <ScreenTitle
              title={`${firstName}, here are ${cardResult.name} cards just for you`}
              description={cardResult.description}
            />
          </Box>
          <Box>
            {offersMonitoring && (
              <Button
                label="Activate credit monitoring"
                variant="secondary"
                iconRight="exit"
                mt={6}
                mb={isSmallScreen ? 1 : 0}
                onPress={enroll}
              />
            )}
            <BrowseCardsButton
              {...{ cardResult, creditRange }}
              mt={isSmallScreen || offersMonitoring ? 1 : 5}
            />
            <DisclosuresLink />
          </Box>
        </Box>
      </ScrollBox>
    </Box>
  );
}
