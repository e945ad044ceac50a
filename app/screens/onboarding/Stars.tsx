/*
 * Draws star ratings as a row that screen readers treat as one image with a spoken label.
 */
import Svg, { Path } from 'react-native-svg';
import { Icon, Row } from '~/component-library';

const STAR = 'M9 1.8L11.2 6.4L16.2 7L12.5 10.5L13.5 15.5L9 13.1L4.5 15.5L5.5 10.5L1.8 7L6.8 6.4Z';
const YELLOW = '#ffbf51';

const rowOf = (count: number) =>
  ({
    flex: 1,
    justifyContent: 'flex-end',
    accessible: true,
    accessibilityRole: 'image',
    accessibilityLabel: `${count} out of 5 stars`,
  }) as const;

/**
 * Draws filled stars only: a rating of 3 gives three stars and no empty ones, so just the label
 * tells that the scale ends at 5.
 */
export const Stars = ({ rating }: { rating: number }) => (
  <Row {...rowOf(rating)}>
    {Array.from({ length: rating }, (_, index) => (
      <Svg key={index} width={18} height={18} viewBox="0 0 18 18">
        <Path d={STAR} fill={YELLOW} stroke={YELLOW} strokeWidth={1.5} strokeLinejoin="round" />
      </Svg>
    ))}
  </Row>
);

export const FiveStars = () => (
  <Row {...rowOf(5)}>
    {Array.from({ length: 5 }, (_, index) => (
      <Icon key={index} name="largeStar" size={18} />
    ))}
  </Row>
);
