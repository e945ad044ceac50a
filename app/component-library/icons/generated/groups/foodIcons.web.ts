import { onDemand } from '~/component-library/icons/onDemand';

export const foodIcons = {
  beer: onDemand(async () => (await import('../drawings/Beer')).Beer),
  burger: onDemand(async () => (await import('../drawings/Burger')).Burger),
  coffee: onDemand(async () => (await import('../drawings/Coffee')).Coffee),
  fries: onDemand(async () => (await import('../drawings/Fries')).Fries),
};
