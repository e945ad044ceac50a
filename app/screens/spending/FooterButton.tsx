/*
 * Wraps a label and a press handler in a single-button card footer.
 */
import { Button, CardFooter } from '~/component-library';

export const FooterButton = (button: { label: string; onPress: () => void }) => (
  <CardFooter footerType="singleButton" button={<Button variant="secondary" {...button} />} />
);
