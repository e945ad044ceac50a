/** Durations are in ms. Easings are the two control points of a cubic Bézier curve. */
export const motionDefault = {
  'qz-motion-duration-emphasized': 600,
  'qz-motion-duration-subtle': 300,
  'qz-motion-easing-exchange-emphasized': [0.6, 0, 0.2, 1],
  'qz-motion-easing-exchange-subtle': [0.4, 0, 0.4, 1],
  'qz-motion-easing-expand-emphasized': [0.3, 0, 0, 1],
  'qz-motion-easing-expand-subtle': [0.2, 0, 0.2, 1],
  'qz-motion-easing-revolve-emphasized': [0.65, 0, 0.35, 1],
  'qz-motion-easing-revolve-subtle': [0.45, 0, 0.55, 1],
  'qz-motion-easing-rise-emphasized': [0.05, 0.7, 0.1, 1],
  'qz-motion-easing-rise-subtle': [0, 0, 0.2, 1],
} as const;
