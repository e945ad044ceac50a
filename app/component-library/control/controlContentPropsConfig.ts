import { contentVariantConfig, ControlContentMetricsConfig } from './contentVariantConfig';

const CATEGORY = { table: { category: 'Controls Content' } };

const text = { ...CATEGORY, control: { type: 'text' }, defaultValue: '' } as const;

/** Describes to a component catalog how to edit the texts of a control. */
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

/** Describes to a component catalog how to edit a `ControlContent`. */
export const controlContentPropsConfig = {
  ...controlContentSubcomponentPropsConfig,
  isDisabled: { ...CATEGORY, control: { type: 'boolean' } },
  variant: {
    ...CATEGORY,
    control: { type: 'radio' },
    options: Object.keys(contentVariantConfig),
  },
} as const;
