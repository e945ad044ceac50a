/*
 * Maps the same four food icon names for web, each drawing arriving through a promise from a
 * dynamic import.
 */
import { drawOnDemand } from '../../drawOnDemand';

export const foodIcons = {
  beer: drawOnDemand(async () => (await import('../drawings/Beer')).Beer),
  burger: drawOnDemand(async () => (await import('../drawings/Burger')).Burger),
  coffee: drawOnDemand(async () => (await import('../drawings/Coffee')).Coffee),
  fries: drawOnDemand(async () => (await import('../drawings/Fries')).Fries),
};
