/*
 * Draws one bar per grade of credit utilization, with the grade names below. The assessment
 * supplies the current grade and the color variant of the bars, while the scale supplies how far
 * each bar is filled. The two are joined by `label`: the name equal to the current grade is
 * emphasized, so both must use the same names.
 */
import { Box, ProgressBar, Row, Text } from '~/component-library';
import { getUtilizationAssessment, getUtilizationScale } from '~/models/credit/grades/utilization';

interface Props {
  utilizationProportion?: number | undefined;
  isNet?: boolean;
}

/**
 * Shows the utilization on a scale of grades. All grades are equally wide, because the ranges of
 * the best ones are too narrow for their names.
 */
export function CreditUtilizationProgressBar({ utilizationProportion = 0, isNet = false }: Props) {
  const { label: grade, progressVariant } = getUtilizationAssessment({
    utilizationProportion,
    isNet,
  });
  // Screen readers get one value for the whole row. It is capped, because utilization can exceed
  // the limit: 0.347 is read as 35, and 1.3 as 100.
  const percent = Math.min(100, Math.round(100 * utilizationProportion));
  const scale = getUtilizationScale(utilizationProportion);
  return (
    <Box gap={0.75}>
      <Row
        gap={0.5}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Share of the limit in use"
        accessibilityValue={{ min: 0, max: 100, now: percent }}
      >
        {scale.map(({ label, progress }) => (
          <ProgressBar
            key={label}
            flex={1}
            accessible={false}
            accessibilityRole="none"
            variant={progressVariant}
            progress={progress}
          />
        ))}
      </Row>
      <Row gap={0.5}>
        {scale.map(({ label }) => (
          <Text.CaptionRegular
            key={label}
            flex={1}
            align="center"
            {...(label === grade ? { weight: 'medium' } : { color: 'qz-color-text-subtle' })}
          >
            {label}
          </Text.CaptionRegular>
        ))}
      </Row>
    </Box>
  );
}
