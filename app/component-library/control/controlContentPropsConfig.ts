import { contentVariantConfig, ControlContentMetricsConfig } from './contentVariantConfig';

const CATEGORY = { table: { category: 'Controls Content' } };

const text = { ...CATEGORY, control: { type: 'text' }, defaultValue: '' } as const;

/** How the component catalogue edits the texts of a control that holds them. */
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

/** How the component catalogue edits the text block by itself. */
export const controlContentPropsConfig = {
  ...controlContentSubcomponentPropsConfig,
  isDisabled: { ...CATEGORY, control: { type: 'boolean' } },
  variant: {
    ...CATEGORY,
    control: { type: 'radio' },
    options: Object.keys(contentVariantConfig),
  },
} as const;
