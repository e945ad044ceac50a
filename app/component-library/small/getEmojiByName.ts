/**
 * Holds the known emojis by name and looks them up. The lookup accepts only the table's own keys,
 * so a name such as `constructor` gives an empty text and not an inherited function.
 */
const EMOJIS = {
  1234: '🔢',
  airplane: '✈️',
  alarm_clock: '⏰',
  bank: '🏦',
  blue_car: '🚙',
  briefcase: '💼',
  building_construction: '🏗',
  chart_with_upwards_trend: '📈',
  classical_building: '🏛',
  coffin: '⚰️',
  credit_card: '💳',
  dollar: '💵',
  door: '🚪',
  droplet: '💧',
  hospital: '🏥',
  house: '🏠',
  information_source: 'ℹ️',
  medical_symbol: '⚕️',
  money_mouth_face: '🤑',
  money_with_wings: '💸',
  moneybag: '💰',
  mortar_board: '🎓',
  new: '🆕',
  open_book: '📖',
  point_down: '👇',
  point_up: '👆',
  pushpin: '📌',
  rotating_light: '🚨',
  round_pushpin: '📍',
  shopping_bags: '🛍',
  shopping_trolley: '🛒',
  speech_balloon: '💬',
  spiral_calendar_pad: '🗓',
  tada: '🎉',
  telephone_receiver: '📞',
  thumbsdown: '👎',
  tv: '📺',
  wastebasket: '🗑',
  zap: '⚡️',
};

/**
 * The key 1234 has a number type here. The text '1234' finds the same entry, because JavaScript
 * stores such keys as strings.
 */
export type EmojiName = keyof typeof EMOJIS;

/**
 * Returns the emoji with this name. Returns an empty text for unknown names, because names may come
 * from the API.
 */
export const getEmojiByName = (name: EmojiName | (string & {}) | null | undefined): string =>
  name != null && Object.hasOwn(EMOJIS, name) ? EMOJIS[name as EmojiName] : '';
