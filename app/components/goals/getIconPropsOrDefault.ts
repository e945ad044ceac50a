import { ICONS, type IconName } from '~/component-library';

export const DEFAULT_ICON_NAME = 'piggyBank';
export const DEFAULT_ICON_PROPS = {
  name: DEFAULT_ICON_NAME,
  color: 'qz-color-icon-default',
} as const;

/** Returns the icon of a goal's template. Defaults to a piggy bank. */
export function getIconPropsOrDefault(template?: { icon?: string | null | undefined } | null): {
  name: IconName;
  color: 'qz-color-icon-default';
} {
  const icon = template?.icon;
  return icon && Object.hasOwn(ICONS, icon)
    ? { ...DEFAULT_ICON_PROPS, name: icon as IconName }
    : DEFAULT_ICON_PROPS;
}
