/*
 * Shows a button such as "Show 3 Closed" that toggles closed accounts, or nothing if there are
 * none; the caller keeps the `show` state.
 */
import { Button, Row } from '~/component-library';

interface Props {
  show: boolean;
  closedAccounts: readonly unknown[];
  onPress: () => void;
}

export const ToggleClosedAccountsButton = ({ show, closedAccounts: { length }, onPress }: Props) =>
  length > 0 && (
    <Row justifyContent="center">
      <Button
        label={`${show ? 'Hide' : 'Show'} ${length} Closed`}
        iconRight={show ? 'chevronUp' : 'chevronDown'}
        variant="secondary"
        size="medium"
        width="auto"
        onPress={onPress}
      />
    </Row>
  );
