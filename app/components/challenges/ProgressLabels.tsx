import { type ColorName, Row, Text } from '~/component-library';

export interface DaysLeftProps {
  daysLeftLabel?: string | undefined;
  daysLeftColor?: ColorName | undefined;
}

export interface ProgressLabelsProps extends DaysLeftProps {
  label: string;
  labelColor: ColorName;
}

export const ProgressLabels = ({
  label,
  labelColor,
  daysLeftLabel,
  daysLeftColor,
}: ProgressLabelsProps) => (
  <Row justifyContent="space-between" gap={1}>
    <Text.LabelSmall color={labelColor}>{label}</Text.LabelSmall>
    {daysLeftLabel ? (
      <Text.LabelSmall color={daysLeftColor}>{daysLeftLabel}</Text.LabelSmall>
    ) : null}
  </Row>
);
