/*
 * Shows a row for each of six credit factors, with its grade, impact, a short value and a screen
 * to open. The grades come from `getAssessments`, the values partly from there and partly from the
 * report itself. One table feeds all rows, so its order is the order on the screen.
 */
import { Card, CardTitle, ContentRow } from '~/component-library';
import { isOpen } from '~/models/credit/accountCategories';
import { getReportAsOfString } from '~/models/credit/asOfDate';
import type { CreditReport } from '~/models/credit/CreditReport';
import { getFormattedAge } from '~/models/credit/durations';
import { getAssessments } from '~/models/credit/grades/getAssessments';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { GradeBox } from '../GradeBox';

export function CreditReportCard({ report }: { report: CreditReport }) {
  const graded = getAssessments(report);
  // Without assessments, the whole card is left out, title included.
  if (!graded) return null;
  // The `map` below unpacks each entry by position, and `as const` keeps a separate type for each
  // position. Missing lists of inquiries or public records count as 0.
  const factors = [
    [
      'Card Usage',
      'High Impact',
      graded.utilization,
      graded.utilizationPercent,
      Route.HomeStack_CreditScoreCardUsage,
    ],
    [
      'Payment History',
      'High Impact',
      graded.paymentHistory,
      graded.paymentHistory.label,
      Route.HomeStack_CreditScorePaymentHistory,
    ],
    [
      'Account Age',
      'Medium Impact',
      graded.age,
      getFormattedAge(graded.meanAccountAge),
      Route.HomeStack_CreditScoreAccountAge,
    ],
    [
      'Account Mix',
      'Low Impact',
      graded.mix,
      `${report.accounts.filter(isOpen).length} Open`,
      Route.HomeStack_CreditScoreAccountMix,
    ],
    [
      'Hard Inquiries',
      'Low Impact',
      graded.inquiry,
      `${report.inquiries?.length ?? 0}`,
      Route.HomeStack_CreditScoreHardInquiries,
    ],
    [
      'Derogatory Marks',
      'High Impact',
      graded.derogatoryMarks,
      `${report.public_records?.length ?? 0}`,
      Route.HomeStack_CreditScoreDerogatoryMarks,
    ],
  ] as const;

  // The label is also the React key, so two factors must not share one. A screen reader gets the
  // row as one text, such as "Card Usage, grade C, 40%, High Impact".
  return (
    <Card
      mt={3}
      title={
        <CardTitle
          title="Credit Report Card"
          rightContent="description"
          description={getReportAsOfString(report)}
        />
      }
    >
      {factors.map(([label, description, assessment, value, route], index) => (
        <ContentRow
          key={label}
          {...{ label, description, value }}
          logo={<GradeBox assessment={assessment} />}
          accessibilityLabel={`${label}, grade ${assessment.grade}, ${value}, ${description}`}
          indicator="chevronRight"
          border={index < factors.length - 1}
          onPress={() => void navigateHomeStack(route)}
        />
      ))}
    </Card>
  );
}
