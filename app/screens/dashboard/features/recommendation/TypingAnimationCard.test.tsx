/*
 * Checks through the rendered card that invisible cards mount no endless animation.
 */
import { render, screen } from '@testing-library/react-native';
import { TypingAnimationCard } from './TypingAnimationCard';

test('the two small stars of the savings recommendation twinkle only while the card is visible', async () => {
  const card = (isVisible: boolean) => (
    <TypingAnimationCard text="" isVisible={isVisible} annualProjectionCents={0} />
  );
  // Each star renders its own `Svg`, so the number of host views equals the number of stars.
  const countStars = () => screen.root!.queryAll(({ type }) => /SvgView/.test(type)).length;
  const { rerender } = await render(card(false));
  expect(countStars()).toBe(1);
  await rerender(card(true));
  expect(countStars()).toBe(3);
});
