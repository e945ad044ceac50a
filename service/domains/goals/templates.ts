/**
 * Builds the fixed list of goal templates and looks them up by id. `template` fills in the
 * defaults, then spreads `more` over them, so a field given there wins: the emergency template
 * gets priority 1, while the others keep null.
 */
const template = (
  id: number,
  name: string,
  description: string,
  icon: string,
  category: string,
  more = {},
) => ({
  id,
  name,
  description,
  icon,
  /** Category of the savings plan that the template creates. */
  category,
  color: null,
  recommendationPriority: null as number | null,
  templateType: 'Standard',
  ...more,
});

/**
 * Ids must stay unique, because `findTemplate` returns the first match.
 */
export const TEMPLATES = [
  template(
    1,
    'Save for an Emergency',
    'Be ready for the unexpected.',
    'umbrella',
    'emergency_fund',
    { recommendationPriority: 1, templateType: 'Emergency' },
  ),
  template(2, 'Pay off debt', 'Set money aside for a bigger payment.', 'creditCard', 'debt'),
  template(3, 'Save for a Vacation', 'Pay for the trip before you leave.', 'beach', 'vacation'),
  template(4, 'Save for a House', 'Build up a down payment.', 'house', 'buy_home'),
  template(5, 'Save for a Car', 'Borrow less for your next car.', 'car', 'buy_car'),
  template(6, 'Improve my home', 'Have the money when the work begins.', 'construction', 'repairs'),
  template(7, 'Save for education', 'Cover tuition, books and fees.', 'graduationCap', 'education'),
  template(8, 'Save for Retirement', 'Put a little aside for later.', 'plant', 'invest_money'),
  template(9, 'Something else', 'Save for whatever matters to you.', 'goal', 'other', {
    templateType: 'Custom',
  }),
];

/**
 * Accepts a missing id: null and undefined equal none of the ids 1 to 9, so the result is
 * undefined.
 */
export const findTemplate = (id: number | null | undefined) =>
  TEMPLATES.find((entry) => entry.id === id);
