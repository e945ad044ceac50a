/**
 * Defines the credit grades, their display data and the arithmetic that combines several grades
 * into one. Factor code turns a measurement into a grade with `firstGrade` and looks up its label
 * and colors with `getAssessment`. For an overall grade, each assessment is converted to points,
 * averaged by weight and rounded back to a grade.
 */
export enum CreditFactorGrade {
  A = 'A',
  B = 'B',
  C = 'C',
  D = 'D',
  Unknown = '?',
}

const { A, B, C, D, Unknown } = CreditFactorGrade;

const ASSESSMENTS = {
  [A]: {
    grade: A,
    label: 'Great',
    color: 'qz-component-creditFactorGrade-A',
    progressVariant: 'success',
    chipVariant: 'success',
  },
  [B]: {
    grade: B,
    label: 'Good',
    color: 'qz-component-creditFactorGrade-B',
    progressVariant: 'success',
    chipVariant: 'success',
  },
  [C]: {
    grade: C,
    label: 'Fair',
    color: 'qz-component-creditFactorGrade-C',
    progressVariant: 'dataPrimary',
    chipVariant: 'informational',
  },
  [D]: {
    grade: D,
    label: 'Poor',
    color: 'qz-component-creditFactorGrade-D',
    progressVariant: 'warning',
    chipVariant: 'metricWarning',
  },
  [Unknown]: {
    grade: Unknown,
    label: 'Unknown',
    color: 'qz-component-creditFactorGrade-unknown',
    progressVariant: 'primary',
    chipVariant: 'primary',
  },
} as const;

export type CreditFactorAssessment = (typeof ASSESSMENTS)[CreditFactorGrade];

export const getAssessment = (grade: CreditFactorGrade): CreditFactorAssessment =>
  ASSESSMENTS[grade] ?? ASSESSMENTS[Unknown];

/**
 * The position is the grade's point value, from 0 for Unknown to 4 for A, so reordering this list
 * changes each average.
 */
const BY_POINTS = [Unknown, D, C, B, A];

export const getCreditFactorGradePoint = (grade: CreditFactorGrade) => BY_POINTS.indexOf(grade);

/**
 * Clamping to 1 through 4 keeps the result between D and A. For example, 2.5 rounds to 3, which is
 * B.
 */
export const getCreditFactorGrade = (points: number): CreditFactorGrade =>
  BY_POINTS[Math.min(4, Math.max(1, Math.round(points)))] ?? D;

/**
 * Expects the conditions for the grades A, B and C, in this order. Returns the first grade whose
 * condition is true. If none is true, returns the next grade: C after two conditions, D after
 * three.
 */
export function firstGrade(...conditions: boolean[]): CreditFactorGrade {
  const place = conditions.indexOf(true);
  return [A, B, C][place < 0 ? conditions.length : place] ?? D;
}

interface Weighted {
  assessment: CreditFactorAssessment | null;
  weight: number;
}

export function getWeightedOverallGPA(items: readonly Weighted[]): number {
  let [points, weights] = [0, 0];
  for (const { assessment, weight } of items) {
    // An ungraded item adds neither points nor weight, so it does not pull the average down. A
    // with weight 2 and C with weight 1 give (8 + 2) / 3, about 3.33.
    if (!assessment || assessment.grade === Unknown) continue;
    points += weight * getCreditFactorGradePoint(assessment.grade);
    weights += weight;
  }
  return weights ? points / weights : 0;
}

export const getWeightedOverallAssessment = (items: readonly Weighted[]) =>
  getAssessment(getCreditFactorGrade(getWeightedOverallGPA(items)));
