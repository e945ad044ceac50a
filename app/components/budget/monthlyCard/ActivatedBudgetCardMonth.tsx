/*
 * Lays out the monthly budget card: a pressable card with a titled header row above a second row,
 * which holds the spending bar and the progress rings. It keeps no state and computes nothing, so
 * the texts, the progress and the press handler must arrive ready for use.
 */
import { CardClickable, ContentRow, Row } from '~/component-library';
import { SpendingProgressBar, type SpendingProgressBarProps } from './SpendingProgressBar';
import { type Ring, SpendingProgressRings } from './SpendingProgressRings';

interface Props {
  handleCardPress: () => void;
  cardTitle: string;
  spendingProgressBar: SpendingProgressBarProps;
  spendingProgressRings: readonly Ring[];
}

export const ActivatedBudgetCardMonth = (props: Props) => (
  <CardClickable title="Your Budget" mb={3} onPress={props.handleCardPress}>
    <ContentRow
      border
      icon={{ name: 'budget', containerColor: 'qz-color-fill-iconContainer' }}
      label={props.cardTitle}
      indicator="chevronRight"
    />
    <Row mt={2} mh={2.5} mb={2.5} gap={2} alignItems="center">
      <SpendingProgressBar {...props.spendingProgressBar} />
      <SpendingProgressRings categoryProgressRings={props.spendingProgressRings} />
    </Row>
  </CardClickable>
);
