import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Row } from '~/component-library';

/** What two buttons take at an end of the header, in px. */
const BUTTONS_WIDTH = 84;

/** A picture and a name in the middle of a header, which would otherwise reach under its buttons. */
export function HeaderTitleRow({ gap = 1, children }: { gap?: number; children: ReactNode }) {
  const maxWidth = useWindowDimensions().width - 2 * BUTTONS_WIDTH;
  return (
    <Row alignItems="center" gap={gap} maxWidth={maxWidth}>
      {children}
    </Row>
  );
}
