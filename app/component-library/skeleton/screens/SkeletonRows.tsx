/*
 * Returns `count` equal rows as a bare array, so the parent lays them out; a count of 0 renders
 * nothing.
 */
import { SkeletonContentRow } from '../SkeletonContentRow';

interface Props {
  count: number;
  variant: 'a' | 'b' | 'c';
}

export const SkeletonRows = ({ count, variant }: Props) =>
  Array.from({ length: count }, (_, row) => row).map((row) => (
    <SkeletonContentRow key={row} variant={variant} />
  ));
