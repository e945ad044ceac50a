/*
 * Draws a list row with a round icon, a text block and a short value at the right edge. `variant`
 * changes only the text block, and the remaining props go to the outer row.
 */
import { Box } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonPill } from './SkeletonPill';

interface Props extends RowProps {
  /**
   * `a` is a label, `b` is a description above a long label, and `c` is a label above a
   * description.
   */
  variant?: string | undefined;
}

/**
 * The two-line variants sit in a box with `flex={1}`, so their percentages refer to the space left
 * beside the icon.
 */
function TextBlock({ variant }: Pick<Props, 'variant'>) {
  switch (variant) {
    case 'a':
      return <SkeletonBar width="50%" height={19} />;
    case 'b':
      return (
        <Box flex={1}>
          <SkeletonBar width="30%" height={19} mb={1} />
          <SkeletonBar width="70%" height={19} />
        </Box>
      );
    case 'c':
      return (
        <Box flex={1}>
          <SkeletonBar width="50%" height={19} mb={1} />
          <SkeletonBar width="25%" height={19} />
        </Box>
      );
    // A missing or unknown variant gets a single label, shorter than that of `a`.
    default:
      return <SkeletonBar width="30%" height={19} />;
  }
}

export const SkeletonContentRow = ({ variant, ...frame }: Props) => (
  <Row
    ph={2}
    pv={1.5}
    backgroundColor="qz-color-fill-default"
    alignItems="center"
    justifyContent="space-between"
    width="100%"
    {...frame}
  >
    <Row flex={1} alignItems="center">
      <SkeletonPill width={32} height={32} mr={2} />
      <TextBlock variant={variant} />
    </Row>
    <SkeletonBar width={46} height={21} />
  </Row>
);
