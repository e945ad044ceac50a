/*
 * Shows an explanation of one budget tile's standing, with buttons that suit the news. The props
 * other than onRequestClose go to explainBudgetTile, whose title and message are rendered as they
 * come, while its isBadNews flag is used up here to choose the buttons. Bad news offers a way to
 * the budget modal besides closing; other news, including the error fallback, can only be
 * acknowledged.
 */
import { Box, Button, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { explainBudgetTile, type TileStanding } from './explainBudgetTile';

interface Props extends TileStanding {
  onRequestClose: () => void;
}

const adjustBudget = (): void =>
  void openModal(Route.AppModal_Budget, {
    // Lets the opened screen check whether this month has a budget plan. The modal cannot tell,
    // because it may be about an earlier month.
    isBudgetSetUp: null,
    popAddBudgetOnLoad: false,
    conversionScreen: Route.AppModal_BudgetExperienceInfoModal,
  });

/**
 * Splitting off onRequestClose leaves exactly the TileStanding that explainBudgetTile expects.
 */
function useBudgetExperienceInfoModal({ onRequestClose, ...standing }: Props) {
  const { isBadNews, ...texts } = explainBudgetTile(standing);
  const modalButtons = isBadNews ? (
    <>
      <Button label="Adjust My Budget" width="full-width" onPress={adjustBudget} />
      <Button label="Close" variant="secondary" width="full-width" onPress={onRequestClose} />
    </>
  ) : (
    <Button label="Got it, thanks!" width="full-width" onPress={onRequestClose} />
  );
  return { ...texts, modalButtons };
}

export function BudgetExperienceInfoModal(props: Props) {
  const { modalTitle, modalMessage, modalButtons } = useBudgetExperienceInfoModal(props);
  return (
    <Box gap={2} backgroundColor="qz-color-fill-default">
      <Text.HeadingSmall accessibilityRole="header" pr={3}>
        {modalTitle}
      </Text.HeadingSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">{modalMessage}</Text.ParagraphLarge>
      {modalButtons}
    </Box>
  );
}
