/*
 * Picks a title, a description and an image from the quiz state in the Redux store and lays them
 * out in a row. The stored route tells how far the user has got and selects one of three looks:
 * invitation, progress or result. The number of correct answers matters only for the result.
 */
import type { ReactNode } from 'react';
import { Box, Row, Text } from '~/component-library';
import { QuizBlocks } from '~/images/spending/spending-quiz/QuizBlocks';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';
import { getPersona } from '../getPersona';

/**
 * The screens where the user can resume the quiz. The first one appears after one answered
 * question, the second one after two, and so on.
 */
const FOLLOW_UPS: Route[] = [
  Route.SpendingQuiz_Question1FollowUp,
  Route.SpendingQuiz_Question2FollowUp,
  Route.SpendingQuiz_Question3FollowUp,
  Route.SpendingQuiz_Question4FollowUp,
];

const TILE = {
  backgroundColor: 'qz-color-fill-semantic-info-subtle',
  borderRadius: 'qz-dimension-border-radius-small',
} as const;

/**
 * The position in FOLLOW_UPS gives the number of answered questions: Question3FollowUp has index 2
 * and shows 3 / 5. The route must be in that list, since indexOf would return -1 for another one
 * and the text would be 0 / 5.
 */
const QuizProgressBlocks = ({ route }: { route: Route }) => (
  <Box {...TILE} b={2} borderColor="qz-color-border-semantic-info" ph={2} pv={0.5}>
    <Text.HeadingXSmall color="qz-color-text-semantic-info-bold">
      {`${FOLLOW_UPS.indexOf(route) + 1} / 5`}
    </Text.HeadingXSmall>
  </Box>
);

function useQuizEntryCardState(): { title: string; description: ReactNode; image: ReactNode } {
  const { currentRoute, correctAnswers } = useRedux((state) => state.spendingQuiz);
  const title = 'Let’s talk money';
  if (currentRoute === Route.SpendingQuiz_Intro) {
    const description = (
      <>
        How well do you <Text.Decoration italic>really</Text.Decoration> know your spending?
      </>
    );
    return { title, description, image: <QuizBlocks /> };
  }
  if (FOLLOW_UPS.includes(currentRoute)) {
    const description = 'Pick up where you left off with our spending quiz';
    return { title, description, image: <QuizProgressBlocks route={currentRoute} /> };
  }
  // Any route that is neither the intro nor a follow-up reaches this point and is shown as a
  // result, so a new resumable screen also has to be added to FOLLOW_UPS.
  const persona = getPersona(correctAnswers.length);
  return {
    title: persona.title,
    description: 'Check out your results!',
    image: (
      <Box {...TILE} width={76} height={76} alignItems="center" justifyContent="center">
        <persona.image size={60} />
      </Box>
    ),
  };
}

/** Invites the user to the quiz. Later shows their progress or result. */
export function QuizEntryCard() {
  const { title, description, image } = useQuizEntryCardState();
  return (
    <Row
      m={0.75}
      p={2}
      gap={2}
      alignItems="center"
      borderRadius="qz-dimension-border-radius-medium"
      backgroundColor="qz-color-fill-subtle"
    >
      <Box flex={1}>
        <Text.HeadingXXSmall>{title}</Text.HeadingXXSmall>
        <Text.ParagraphRegular mt={1} color="qz-color-text-subtle">
          {description}
        </Text.ParagraphRegular>
      </Box>
      {image}
    </Row>
  );
}
