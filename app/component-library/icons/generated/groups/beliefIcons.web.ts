import { onDemand } from '~/component-library/icons/onDemand';

export const beliefIcons = {
  catholic: onDemand(async () => (await import('../drawings/Catholic')).Catholic),
  ichthys: onDemand(async () => (await import('../drawings/Ichthys')).Ichthys),
  peace: onDemand(async () => (await import('../drawings/Peace')).Peace),
  starCrescent: onDemand(async () => (await import('../drawings/StarCrescent')).StarCrescent),
  starOfDavid: onDemand(async () => (await import('../drawings/StarOfDavid')).StarOfDavid),
  yinYang: onDemand(async () => (await import('../drawings/YinYang')).YinYang),
};
