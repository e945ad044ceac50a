/*
 * Defines the two onboarding questions as data: the wording, the picture, the two possible answers
 * and the attribute that stores the answer. `UserSegmentsQuestion` draws any entry of this shape.
 */
import type { UserSegment } from '~/state/stores/userSegment/useUserSegmentStore';

interface Answer {
  text: string;
  /**
   * Must be a value that the question's `userAttribute` accepts. The component casts it when
   * storing, so the compiler does not compare the two.
   */
  value: boolean | string;
}

export interface UserSegmentQuestion {
  text: string;
  /**
   * A key of `SEGMENT_PICTURES`, so a new picture has to be added in both places.
   */
  imagePath: 'Savings' | 'Blocked';
  userAttribute: keyof UserSegment;
  answerValue1: Answer;
  answerValue2: Answer;
  banner: string;
}

/**
 * `satisfies` checks each entry but keeps the literal types, so `question1` and `question2` remain
 * known keys.
 */
export const USER_SEGMENT_QUESTIONS = {
  question1: {
    text: 'I am satisfied with the amount of money I save given my current income.',
    imagePath: 'Savings',
    userAttribute: 'satisfiedWithSavings',
    answerValue1: { text: 'True', value: true },
    answerValue2: { text: 'False', value: false },
    banner:
      'Savings includes any money put towards your future, such as an emergency fund, vacation fund, retirement (401k, IRA), investing, or paying debt.',
  },
  question2: {
    text: 'Which is the primary obstacle to saving more money?',
    imagePath: 'Blocked',
    userAttribute: 'savingsObstacle',
    answerValue1: { text: 'Flexible spending habits', value: 'flexible_spending' },
    answerValue2: { text: 'Bills/necessary expenses', value: 'bills' },
    banner:
      'Flexible spending includes non-essential spend, like dining out, concerts or shopping habits.',
  },
} as const satisfies Record<string, UserSegmentQuestion>;
