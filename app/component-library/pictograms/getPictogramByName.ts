import type { ComponentType } from 'react';
import { logger } from '~/utilities/logger/logger';
import { pictograms } from './generated/pictograms';

export type PictogramName = keyof typeof pictograms;

const reportedNames = new Set<string>();

function onUnknownPictogram(name: string) {
  if (reportedNames.has(name)) return;
  reportedNames.add(name);
  logger.error(`Unknown Pictogram name: ${name}`);
}

const isPictogramName = (name: string): name is PictogramName => Object.hasOwn(pictograms, name);

/** The drawing of that name, or null. A screen that draws often reports a missing name once. */
export function getPictogramByName(name: string): ComponentType | null {
  if (isPictogramName(name)) return pictograms[name];
  onUnknownPictogram(name);
  return null;
}
