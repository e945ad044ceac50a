import type { ReactNode } from 'react';
import {
  Box,
  Button,
  type ButtonProps,
  Link,
  type LinkProps,
  Row,
  ScrollBoxWithFooter_Deprecated,
} from '~/component-library';

interface Props {
  action: ButtonProps;
  /** Under the button. */
  link?: LinkProps | undefined;
  children: ReactNode;
}

/** Fields that scroll, over the button that saves them. */
export const FormPage = ({ action, link, children }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    keyboardShouldPersistTaps="handled"
    disablePadding
    footer={
      <Box ph={3} pt={2} gap={2}>
        <Button {...action} />
        {link && (
          <Row justifyContent="center">
            <Link {...link} />
          </Row>
        )}
      </Box>
    }
  >
    <Box p={3} gap={2}>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
