/*
 * Presents the home screen widgets in a modal, with a heading, four sample pictures and two
 * actions. "Got It" closes the modal, as an alternative to the close button in the header. "Learn
 * More" opens a help article and does not itself close the splash. Everything below the header
 * scrolls, so the buttons can be reached on small screens too.
 */
import {
  AppModalCloseButton_Deprecated,
  Box,
  Button,
  Link,
  MoonriseGradient_Deprecated,
  Row,
  ScrollBox,
  Text,
  useMediaQueries,
} from '~/component-library';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import {
  BudgetPreview,
  CutOffBudgetPreview,
  PaydayPreview,
  UpcomingBillsPreview,
} from './widgetPreviews';

/**
 * `void` discards the result, so the press handler returns nothing.
 */
const learnMore = () =>
  void openModal(Route.HelpArticleWebView, { helpArticleId: HELP_ARTICLES.VelmorMoneyWidgets });

/**
 * The heading sits lower on tall screens: a height of 801 gets a top margin of 12, while 800 or
 * less gets 1 and leaves more room for the pictures. The box around the pictures hides its
 * overflow, because the first one is shifted beyond the left edge. Android screen readers skip the
 * pictures, whose figures are not the user's own.
 */
export function WidgetSplash() {
  const closeModal = useCloseModal();
  const { screenHeight } = useMediaQueries();
  return (
    <MoonriseGradient_Deprecated>
      <HomeScreenPseudoHeader
        headerRight={
          <AppModalCloseButton_Deprecated
            routeName={Route.AppModal_WidgetSplash}
            color="qz-color-icon-alwaysLight"
          />
        }
      />
      <ScrollBox flex={1} safeBottom>
        <Box ph={4} mt={screenHeight > 800 ? 12 : 1} gap={1}>
          <Text.HeadingRegular
            align="center"
            color="qz-color-text-alwaysLight"
            accessibilityRole="header"
          >
            Meet The New Velmor Money Widgets
          </Text.HeadingRegular>
          <Text.ParagraphLarge align="center" color="qz-color-text-alwaysLight">
            Quickly get a glance at your key financial details right on your home screen.
          </Text.ParagraphLarge>
        </Box>
        <Box mv={3} gap={3} overflow="hidden" importantForAccessibility="no-hide-descendants">
          <Row justifyContent="space-between">
            <CutOffBudgetPreview />
            <UpcomingBillsPreview />
          </Row>
          <Row justifyContent="space-evenly">
            <PaydayPreview />
            <BudgetPreview />
          </Row>
        </Box>
        <Box ph={4} pb={4} gap={2} alignItems="center">
          <Button
            label="Got It"
            variant="primaryOnDark"
            width="full-width"
            onPress={() => void closeModal()}
          />
          <Link label="Learn More" variant="primaryOnDark" onPress={learnMore} />
        </Box>
      </ScrollBox>
    </MoonriseGradient_Deprecated>
  );
}
