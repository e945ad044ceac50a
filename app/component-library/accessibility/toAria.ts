import type { AccessibilityProps, AccessibilityState, AccessibilityValue } from 'react-native';

type AriaProps = Record<string, unknown>;

/**
 * Maps React Native's roles to ARIA roles. Null drops the role. Roles that are not listed keep
 * their name.
 */
const ROLES: Partial<Record<string, string | null>> = {
  adjustable: 'slider',
  dropdownlist: 'combobox',
  grid: null,
  header: 'heading',
  image: 'img',
  imagebutton: 'button',
  keyboardkey: null,
  list: null,
  none: null,
  presentation: null,
  summary: 'region',
  tabbar: 'tablist',
  text: null,
  togglebutton: 'button',
};

const CHECKED_ROLES = new Set(['checkbox', 'radio', 'switch', 'menuitemcheckbox']);
const SELECTED_ROLES = new Set(['tab', 'option', 'row', 'gridcell']);
const RANGE_ROLES = new Set(['slider', 'progressbar', 'spinbutton', 'scrollbar', 'meter']);

/** The level of all headings. ARIA requires a level, but React Native's headings have none. */
const HEADING_LEVEL = 1;

function toAriaRole(role: string | undefined): string | undefined {
  if (role === undefined) return undefined;
  const known = ROLES[role];
  return known === undefined ? role : (known ?? undefined);
}

function stateToAria(state: AccessibilityState, role: string | undefined): AriaProps {
  const aria: AriaProps = {};
  if (state.disabled === true) aria['aria-disabled'] = true;
  if (state.busy === true) aria['aria-busy'] = true;
  if (state.expanded != null) aria['aria-expanded'] = state.expanded;

  const chosen = state.checked ?? state.selected;
  if (chosen == null || role === undefined) return aria;
  if (CHECKED_ROLES.has(role)) aria['aria-checked'] = chosen;
  else if (SELECTED_ROLES.has(role)) aria['aria-selected'] = chosen;
  else if (role === 'button') aria['aria-pressed'] = chosen;
  else if (chosen === true) aria['aria-current'] = true;
  return aria;
}

const valueToAria = ({ min, max, now, text }: AccessibilityValue): AriaProps => ({
  'aria-valuemin': min,
  'aria-valuemax': max,
  'aria-valuenow': now,
  'aria-valuetext': text,
});

/**
 * Adds the percentage to the label of a progress bar. Its ARIA role is `img`, which has no value of
 * its own.
 */
function measureToAria(label: string | undefined, value: AccessibilityValue): AriaProps {
  const { min = 0, max = 100, now = min } = value;
  const text = value.text ?? `${Math.round(((now - min) / (max - min)) * 100)}%`;
  // Adds no second percentage, because the one in the label may be more accurate. For example, the
  // label may say 130%, although `value` ends at 100%.
  const hasPercentage = /\d%/.test(label ?? '');
  return { 'aria-label': hasPercentage ? label : [label, text].filter(Boolean).join(', ') };
}

export interface Aria {
  role: string | undefined;
  /**
   * The accessibility hint. It begins with the control's value if the role has no ARIA attribute
   * for values, as in `June, Opens the calendar`.
   */
  description: string | undefined;
  props: AriaProps;
}

export function toAria(props: AccessibilityProps & { role?: string }): Aria {
  const { accessibilityState: state, accessibilityValue: value } = props;
  let role = toAriaRole(props.role ?? props.accessibilityRole);
  const isMeasure = role === 'progressbar' && value !== undefined;
  // Inside a button, a `progressbar` would be announced only as a percentage, without its label.
  if (isMeasure) role = 'img';
  const label = props['aria-label'] ?? props.accessibilityLabel;
  // Gives every labeled element a role. Screen readers ignore the label of an element without a
  // role.
  if (role === undefined && label) role = 'group';

  const aria: AriaProps = {};
  if (label) aria['aria-label'] = label;
  if (role === 'heading') aria['aria-level'] = HEADING_LEVEL;
  if (state) Object.assign(aria, stateToAria(state, role));

  const isRange = role !== undefined && RANGE_ROLES.has(role);
  if (value && isRange) Object.assign(aria, valueToAria(value));
  if (isMeasure) Object.assign(aria, measureToAria(label, value));

  const live = props.accessibilityLiveRegion;
  if (live && live !== 'none') aria['aria-live'] = live;
  if (props.accessibilityViewIsModal === true) aria['aria-modal'] = true;
  if (
    props.accessibilityElementsHidden === true ||
    props.importantForAccessibility === 'no-hide-descendants'
  ) {
    aria['aria-hidden'] = true;
  }

  const description = [isRange || isMeasure ? undefined : value?.text, props.accessibilityHint]
    .filter(Boolean)
    .join(', ');
  return { role, description: description || undefined, props: aria };
}
