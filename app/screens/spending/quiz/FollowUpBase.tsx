/*
 * Lays out a follow-up step with an image, texts, a reminder checkbox and a button to the next
 * question. The tick stays in local state until the button lets the user go on. Then it is
 * recorded in analytics and in the Redux store before the step is left.
 */
import { useState, type ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Card,
  ContentRowSelectable,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { addInterest } from '~/state/slices/spendingQuiz/spendingQuizReducer';
import { useReduxDispatch } from '~/state/store/useReduxDispatch';
import { ContinueButton, type ContinueProps } from './ContinueButton';

export type Interest = 'subscriptions' | 'budget' | 'goals' | 'categorize';

interface Props extends ContinueProps {
  title: string;
  description: string;
  image: ReactNode;
  reminderText: string;
  /**
   * Doubles as the analytics feature name and the value passed to addInterest.
   */
  type: Interest;
}

/**
 * Presents a feature of the app. If the user asks for a reminder, the quiz's last screen links to
 * the feature.
 */
export function FollowUpBase({ type, onContinue, dataState, ...tool }: Props) {
  const dispatch = useReduxDispatch();
  const [isTicked, setIsTicked] = useState(false);
  // ContinueButton calls this only when dataState is 'hasData', so a press that ends in the alert
  // about missing data records nothing. The box can still be changed while the button waits for
  // data, and the latest tick counts.
  const next = () => {
    if (isTicked) {
      trackEvent('Spending Quiz Reminder', { feature: type });
      dispatch(addInterest(type));
    }
    onContinue();
  };
  return (
    <ScrollBoxWithFooter_Deprecated
      color="qz-color-surface-subtle"
      footerColor="qz-color-surface-subtle"
      footer={<ContinueButton label="Next question" dataState={dataState} onContinue={next} />}
    >
      <Box mh={3} mb={2}>
        <Box alignItems="center">{tool.image}</Box>
        <Text.HeadingXSmall mt={3} accessibilityRole="header">
          {tool.title}
        </Text.HeadingXSmall>
        <Text.ParagraphLarge mt={1.5} color="qz-color-text-subtle">
          {tool.description}
        </Text.ParagraphLarge>
        <Card mt={4} variant="secondary">
          <ContentRowSelectable
            input="checkbox"
            label={{ text: tool.reminderText, numberOfLines: 2 }}
            formProps={{ selected: isTicked, onChange: setIsTicked }}
          />
        </Card>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
