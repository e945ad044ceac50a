import { contentVariantConfig, ControlContentMetricsConfig } from './contentVariantConfig';

const CATEGORY = { table: { category: 'Controls Content' } };

const text = { ...CATEGORY, control: { type: 'text' }, defaultValue: '' } as const;

/**
 * Describes `title`, `label` and `size` of a control to tools in which developers try out
 * components.
 */
export const controlContentSubcomponentPropsConfig = {
  title: text,
  label: text,
  size: {
    ...CATEGORY,
    control: { type: 'radio' },
    options: ['medium', 'small'],
    defaultValue: ControlContentMetricsConfig.size,
  },
} as const;

/** Describes the properties of `ControlContent` to tools in which developers try out components. */
export const controlContentPropsConfig = {
  ...controlContentSubcomponentPropsConfig,
  isDisabled: { ...CATEGORY, control: { type: 'boolean' } },
  variant: {
    ...CATEGORY,
    control: { type: 'radio' },
    options: Object.keys(contentVariantConfig),
  },
} as const;
