/*
 * Maps a quiz score to the title, text and image that describe the user's result.
 */
import type { ComponentType } from 'react';
import {
  Beginner,
  Explorer,
  Manager,
  Master,
  Spender,
} from '~/images/spending/spending-quiz/personas';

interface Persona {
  title: string;
  description: string;
  /**
   * A component, not an element, so that the place that draws it sets the size; QuizEntryCard uses
   * 60.
   */
  image: ComponentType<{ size: number }>;
}

/** The index is the number of correct answers. */
const PERSONAS: Persona[] = [
  {
    title: 'Carefree Spender',
    description:
      'Your money still holds a few surprises. A look at your spending once a week will change that quickly.',
    image: Spender,
  },
  {
    title: 'Budding Beginner',
    description:
      'You’ve made a start. Get to know your biggest categories first, and the rest will follow.',
    image: Beginner,
  },
  {
    title: 'Curious Explorer',
    description:
      'You know a few landmarks of your spending. There’s more to find, and maybe more to save.',
    image: Explorer,
  },
  {
    title: 'Seasoned Explorer',
    description:
      'You know your way around your spending. A few details are all that’s missing from the map.',
    image: Explorer,
  },
  {
    title: 'Money Manager',
    description: 'Very little gets past you. A limit or a goal can put what you know to good use.',
    image: Manager,
  },
  {
    title: 'Money Master',
    description: 'You know exactly where your money goes. That’s the hardest part of keeping it.',
    image: Master,
  },
];

/**
 * Scores 0 to 5 match the six entries directly, so 2 gives Curious Explorer. Any other number
 * falls back to the last entry, Money Master. The non-null assertion holds as long as the list is
 * not empty.
 */
export const getPersona = (score: number): Persona => PERSONAS[score] ?? PERSONAS.at(-1)!;
