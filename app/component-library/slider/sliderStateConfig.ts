/**
 * Gives the active and the disabled slider their color names for the filled part, the whole track
 * and the thumb. `as const` keeps the literal names, so `SliderColors` follows the table without a
 * separate list.
 */
export const sliderStateConfig = {
  active: {
    minimumTrackTintColor: 'qz-color-fill-bold',
    maximumTrackTintColor: 'qz-component-slider-fill-track',
    thumbTintColor: 'qz-color-fill-bold',
  },
  disabled: {
    minimumTrackTintColor: 'qz-component-slider-fill-track',
    maximumTrackTintColor: 'qz-component-slider-fill-track',
    thumbTintColor: 'qz-component-slider-fill-knob-disabled',
  },
} as const;

export type SliderColors = (typeof sliderStateConfig)[keyof typeof sliderStateConfig];

export const SliderMetricsConfig = {
  defaults: ['minimumValue', 'step', 'value', 'isDisabled'],
  minimumValue: 0,
  step: 1,
  value: 0,
  isDisabled: false,
} as const;
