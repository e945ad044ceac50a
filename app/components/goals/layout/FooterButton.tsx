/*
 * Sets a default size and variant, which the caller's props override.
 */
import { Button, type ButtonProps } from '~/component-library';

export const FooterButton = (props: ButtonProps) => (
  <Button size="xLarge" variant="primary" {...props} />
);
