/*
 * Arranges a form above a footer with a button and an optional centered link. `PageWithFooter`
 * turns off the padding of the scrolling area by default, so the content gets its own padding
 * here.
 */
import type { ReactNode } from 'react';
import { Box, Button, type ButtonProps, Link, type LinkProps, Row } from '~/component-library';
import { PageWithFooter } from './PageWithFooter';

interface Props {
  action: ButtonProps;
  /** Appears below the button. */
  link?: LinkProps | undefined;
  children: ReactNode;
}

/** A scrolling form with a fixed button below it. */
export const FormPage = ({ action, link, children }: Props) => (
  <PageWithFooter
    footer={
      <>
        <Button {...action} />
        {link && (
          <Row justifyContent="center">
            <Link {...link} />
          </Row>
        )}
      </>
    }
  >
    <Box p={3} gap={2}>
      {children}
    </Box>
  </PageWithFooter>
);
