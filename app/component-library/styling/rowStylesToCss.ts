/*
 * Writes both declarations every time, so that a row overrides the column default in CSS that
 * precedes it.
 */
import type { LayoutProps } from './LayoutProps';
import { toCSSString } from './toCSSString';

type Properties = Pick<LayoutProps, 'flexDirection'> & { wrap?: boolean | undefined };

export const rowStylesToCss = ({ flexDirection, wrap }: Properties): string =>
  toCSSString([
    `flex-direction: ${flexDirection ?? 'row'}`,
    `flex-wrap: ${wrap === true ? 'wrap' : 'nowrap'}`,
  ]);
