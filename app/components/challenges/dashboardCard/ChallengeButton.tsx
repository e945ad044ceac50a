import { Button, type IconName, Row } from '~/component-library';

interface Props {
  buttonLabel: string;
  buttonIcon?: IconName;
  onPress: () => void;
}

export const ChallengeButton = ({ buttonLabel, buttonIcon, onPress }: Props) => (
  <Row pointerEvents="box-none">
    <Button
      variant="secondary"
      size="medium"
      width="auto"
      label={buttonLabel}
      iconLeft={buttonIcon}
      onPress={onPress}
    />
  </Row>
);
