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

/**
 * Returns the pictogram with this name. Returns null if there is none, and logs each unknown name
 * once.
 */
export function getPictogramByName(name: string): ComponentType | null {
  if (isPictogramName(name)) return pictograms[name];
  onUnknownPictogram(name);
  return null;
}
