import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const thingIcons = {
  alien: onDemand<DrawingProps>(() => require('../drawings/Alien').Alien),
  atom: onDemand<DrawingProps>(() => require('../drawings/Atom').Atom),
  babyBottle: onDemand<DrawingProps>(() => require('../drawings/BabyBottle').BabyBottle),
  billboard: onDemand<DrawingProps>(() => require('../drawings/Billboard').Billboard),
  box: onDemand<DrawingProps>(() => require('../drawings/Box').Box),
  candle: onDemand<DrawingProps>(() => require('../drawings/Candle').Candle),
  case: onDemand<DrawingProps>(() => require('../drawings/Case').Case),
  cat: onDemand<DrawingProps>(() => require('../drawings/Cat').Cat),
  compass: onDemand<DrawingProps>(() => require('../drawings/Compass').Compass),
  constructionCone: onDemand<DrawingProps>(
    () => require('../drawings/ConstructionCone').ConstructionCone,
  ),
  couch: onDemand<DrawingProps>(() => require('../drawings/Couch').Couch),
  graduationCap: onDemand<DrawingProps>(() => require('../drawings/GraduationCap').GraduationCap),
  hat: onDemand<DrawingProps>(() => require('../drawings/Hat').Hat),
  mechanic: onDemand<DrawingProps>(() => require('../drawings/Mechanic').Mechanic),
  medicalStar: onDemand<DrawingProps>(() => require('../drawings/MedicalStar').MedicalStar),
  pacifier: onDemand<DrawingProps>(() => require('../drawings/Pacifier').Pacifier),
  pill: onDemand<DrawingProps>(() => require('../drawings/Pill').Pill),
  plant: onDemand<DrawingProps>(() => require('../drawings/Plant').Plant),
  premiumDiamond: onDemand<DrawingProps>(
    () => require('../drawings/PremiumDiamond').PremiumDiamond,
  ),
  ring: onDemand<DrawingProps>(() => require('../drawings/Ring').Ring),
  science: onDemand<DrawingProps>(() => require('../drawings/Science').Science),
  shapes: onDemand<DrawingProps>(() => require('../drawings/Shapes').Shapes),
  shirt: onDemand<DrawingProps>(() => require('../drawings/Shirt').Shirt),
  shoe: onDemand<DrawingProps>(() => require('../drawings/Shoe').Shoe),
  snowflake: onDemand<DrawingProps>(() => require('../drawings/Snowflake').Snowflake),
  stethoscope: onDemand<DrawingProps>(() => require('../drawings/Stethoscope').Stethoscope),
  stiletto: onDemand<DrawingProps>(() => require('../drawings/Stiletto').Stiletto),
  suitcase: onDemand<DrawingProps>(() => require('../drawings/Suitcase').Suitcase),
  umbrella: onDemand<DrawingProps>(() => require('../drawings/Umbrella').Umbrella),
};
