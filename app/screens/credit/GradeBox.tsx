/*
 * Shows the grade of a credit factor as a one-character rounded icon in the color that belongs to
 * the assessment.
 */
import { TextIcon } from '~/component-library';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';

export const GradeBox = ({
  assessment,
  size = 32,
}: {
  assessment: CreditFactorAssessment;
  size?: number;
}) => (
  <TextIcon
    text={assessment.grade}
    charCount={1}
    size={size}
    color={assessment.color}
    textColor="qz-color-text-alwaysLight"
    rounded
  />
);
