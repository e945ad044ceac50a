/*
 * Maps the same belief keys for web, with every drawing behind a dynamic import.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * No entry is static here, so importing this map pulls in none of its drawings up front.
 */
export const beliefIcons = {
  catholic: drawOnDemand(async () => (await import('../drawings/Catholic')).Catholic),
  ichthys: drawOnDemand(async () => (await import('../drawings/Ichthys')).Ichthys),
  peace: drawOnDemand(async () => (await import('../drawings/Peace')).Peace),
  starCrescent: drawOnDemand(async () => (await import('../drawings/StarCrescent')).StarCrescent),
  starOfDavid: drawOnDemand(async () => (await import('../drawings/StarOfDavid')).StarOfDavid),
  yinYang: drawOnDemand(async () => (await import('../drawings/YinYang')).YinYang),
};
