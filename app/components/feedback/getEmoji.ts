/*
 * Maps each face to its picture and label. The lookup accepts any string and returns undefined for
 * an unknown one. The types don't demand an entry for each `FaceName`, so a new face must be added
 * here too.
 */
import type { ComponentType } from 'react';
import { AngryFace, EyeRoll, HeartEyes, SmileyFace } from './assets/faces';
import type { FaceName } from './feedbackConstants';

interface Emoji {
  img: ComponentType<{ size: number }>;
  label: string;
}

const EMOJIS: ReadonlyMap<string, Emoji> = new Map<FaceName, Emoji>([
  ['heart_eyes', { img: HeartEyes, label: 'Love it' }],
  ['smiley', { img: SmileyFace, label: 'Like it' }],
  ['unamused', { img: EyeRoll, label: 'Neutral' }],
  ['angry', { img: AngryFace, label: 'Dislike it' }],
]);

export const getEmoji = (face: string): Emoji | undefined => EMOJIS.get(face);
