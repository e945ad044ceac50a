/*
 * Lists the visits to the weekly review, from its first screen to its end.
 */
import { open, press, type Tour } from '../steps.ts';

const fresh = 'new@example.com';

/**
 * The tap alone reaches step 1, so `story(4)` presses "Next insight" three times.
 */
const story = (step: number) => [
  open('AppModal_WeeklyReview'),
  press(/Tap to go/),
  ...Array.from({ length: step - 1 }, () => press('Next insight')),
];

export const tour: Tour = {
  AppModal_WeeklyReview: [
    {},
    ...['total', 'categories', 'merchants', 'comparison', 'largest'].map((name, index) => ({
      name,
      steps: story(index + 2),
    })),
    { name: 'end', steps: story(7), changesData: true },
    { name: 'empty', user: fresh, steps: story(2) },
  ],
};
