/*
 * Shows the spinner in its three sizes and its warning variant in one row, and puts the variant
 * for dark backgrounds on a cover of its own.
 */
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

export const family: GalleryFamily = {
  title: 'Spinners',
  variants: {
    sizes: (
      <Row gap={3} alignItems="center">
        <Spinner size="small" />
        <Spinner />
        <Spinner size="large" />
        <Spinner variant="warning" />
      </Row>
    ),
    'on dark': (
      <OnCover>
        <Spinner variant="primaryOnDark" />
      </OnCover>
    ),
  },
};
