/*
 * Holds the footer pieces and the callback type that the setup steps share.
 */
import { Button, type ButtonProps, Link, Row } from '~/component-library';

export interface StepProps {
  onContinue: () => void;
}

/**
 * Props from the caller come last, so they can override the defaults.
 */
export const ContinueButton = ({ label = 'Continue', ...button }: Partial<ButtonProps>) => (
  <Button variant="primary" width="full-width" label={label} {...button} />
);

export const FooterLink = (link: { label: string; onPress: () => void }) => (
  <Row justifyContent="center">
    <Link variant="primary" hitSlop={8} {...link} />
  </Row>
);

/**
 * Zero takes the plural too: "0 Bills".
 */
export const continueWith = (count: number, one: string, many = `${one}s`): string =>
  `Continue with ${count} ${count === 1 ? one : many}`;
