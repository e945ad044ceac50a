import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Row } from '~/component-library';

/** The width of two buttons at one end of the header, in px. */
const BUTTONS_WIDTH = 84;

/**
 * Centers an icon and a name in the header. Limits their width, so that they do not reach under the
 * buttons.
 */
export function HeaderTitleRow({ gap = 1, children }: { gap?: number; children: ReactNode }) {
  const maxWidth = useWindowDimensions().width - 2 * BUTTONS_WIDTH;
  return (
    <Row alignItems="center" gap={gap} maxWidth={maxWidth}>
      {children}
    </Row>
  );
}
