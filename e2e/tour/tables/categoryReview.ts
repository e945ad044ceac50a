/*
 * Lists visits to the category review, from its introduction to the cards.
 */
import { open, press, see, type Tour } from '../steps.ts';

const fresh = 'new@example.com';
/**
 * The introduction has to be dismissed before the card counter can appear.
 */
const cards = [open('AppModal_ReviewCategories'), press('Got it!'), see('1 of 10')];

export const tour: Tour = {
  AppModal_ReviewCategories: [
    { name: 'introduction' },
    { steps: cards },
    { name: 'legacy', variants: { 'financial-review-swipey-cards': 'off' }, steps: cards },
    { name: 'short names', variants: { 'category-review-v2': 'off' }, steps: cards },
    { name: 'caught up', user: fresh },
  ],
};
