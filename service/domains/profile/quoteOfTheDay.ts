/*
 * Picks a proverb by the day of the year, so everyone with the same date gets the same one and
 * nothing has to be stored.
 */
import type { DateTime } from 'luxon';

const PROVERBS = [
  ['Many a little makes a mickle.', 'English proverb'],
  ['Little by little, the bird builds its nest.', 'French proverb'],
  ['Dig the well before you are thirsty.', 'Chinese proverb'],
  ['Even dust, when piled up, becomes a mountain.', 'Japanese proverb'],
  ['Little by little fills the measure.', 'Swahili proverb'],
  ['Stretch your legs only as far as your blanket reaches.', 'Arabic proverb'],
  ['Whoever doesn’t honor the penny isn’t worthy of the dollar.', 'German proverb'],
  ['Drop by drop, a lake is made.', 'Turkish proverb'],
  ['Whoever goes slowly goes safely, and goes far.', 'Italian proverb'],
  ['Many small streams make a great river.', 'Swedish proverb'],
  ['Make hay while the sun shines.', 'English proverb'],
] as const;

export function quoteOfTheDay({ ordinal }: DateTime) {
  // `ordinal` starts at 1, and the remainder stays between 0 and 10 for the eleven proverbs, so
  // the index always exists. Day 1 gives the second proverb and day 11 the first.
  const [quote, author] = PROVERBS[ordinal % PROVERBS.length]!;
  return { quote, author };
}
