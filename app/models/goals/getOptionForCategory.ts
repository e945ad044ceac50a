/**
 * Maps savings categories to emoji, with the table's keys also serving as the category type.
 */
const EMOJI = {
  emergency_fund: '🏦',
  safety_net: '💵',
  education: '📖',
  rainy_day: '\u2614\uFE0F',
  debt: '💳',
  wedding: '💍',
  vacation: '\u{1F3DD}',
  business: '💼',
  medical: '💊',
  repairs: '🔨',
  buy_home: '🏡',
  buy_car: '🚗',
  gift: '🎁',
  other: '🎯',
  future_purchases: '🚗',
  hysa: '🐷',
  save_money: '💵',
  invest_money: '📈',
  build_credit: '\u26A1\uFE0F',
  pay_debt: '💳',
};

export type SavingsPlanCategory = keyof typeof EMOJI;

export function getOptionForCategory(category: string): { emoji: string } {
  // Checks own keys only, because names such as toString exist on every plain object and would
  // pass an in check. The cast below depends on it.
  if (!Object.hasOwn(EMOJI, category)) {
    throw new Error(`Did not find dictionary entry for SavingsPlanCategory: ${category}`);
  }
  return { emoji: EMOJI[category as SavingsPlanCategory] };
}
