/*
 * Shows one subscription as a row with its logo, name and switch. The parent owns the switch's
 * value and handles presses, so the row changes only when new data comes in.
 */
import { Row, ServiceLogo, Switch, Text } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { CardItem_SubscriptionFragmentDoc } from '../FendWell.generated';

interface Props {
  subscription: FragmentType<typeof CardItem_SubscriptionFragmentDoc>;
  toggleValue: boolean;
  onToggle: () => void;
  /**
   * The last row drops its bottom padding and border, so that no divider is left hanging at the
   * end of the card.
   */
  isLast: boolean;
}

export function CardItem({ toggleValue, onToggle, isLast, ...props }: Props) {
  const subscription = getFragment(CardItem_SubscriptionFragmentDoc, props.subscription);
  return (
    <Row
      pt={1.5}
      pb={isLast ? 0 : 1.5}
      gap={1.5}
      alignItems="center"
      bb={isLast ? 0 : 1}
      borderColor="qz-color-border-default"
    >
      <ServiceLogo subscription={subscription} size={32} />
      <Text.ParagraphRegular flex={1}>{subscription.custom_name}</Text.ParagraphRegular>
      <Switch
        waitsForCaller
        size="medium"
        isToggled={toggleValue}
        accessibilityLabel={`Protect ${subscription.custom_name}`}
        onToggle={() => onToggle()}
      />
    </Row>
  );
}
