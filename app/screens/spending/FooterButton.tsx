import { Button, CardFooter } from '~/component-library';

/** The one quiet button at the bottom of a card. */
export const FooterButton = (button: { label: string; onPress: () => void }) => (
  <CardFooter footerType="singleButton" button={<Button variant="secondary" {...button} />} />
);
