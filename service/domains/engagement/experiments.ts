/*
 * Lists the variants of each experiment and the sample users who get one other than “off”.
 */
import type { Experiments } from '../../domain.ts';

const given = (variant: string) => ({
  variants: ['off', variant],
  users: { sam: variant, pulse: variant, snapshot: variant, habit: variant },
});

/**
 * In challenges-2025-08 the longer list comes after the spread, so it replaces the one from given.
 */
export default {
  'category-review-v2': given('show-merchant-name'),
  'challenges-2025-08': { ...given('on'), variants: ['off', 'on', 'ctf'] },
  'financial-improvement-survey-v1': given('on'),
  'financial-review-swipey-cards': given('on'),
  streaks: given('on'),
} satisfies Experiments;
