/*
 * Maps icon names to drawings of things for Android builds, for which Metro prefers modules with
 * the `.android` suffix. The map itself imports no drawing: each entry hands `drawOnDemand` a
 * function, and the `require` inside runs only when that function is called. A lookup therefore
 * yields what `drawOnDemand` returned, not the drawing. Because `require` is synchronous, the
 * function returns the drawing directly and not a promise.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * A loader names its drawing twice, as the module path and as the export. `require` returns an
 * untyped value, so the compiler does not notice a misspelt export, which gives `undefined` once
 * the loader runs. For the same reason the props type cannot be inferred, and `DrawingProps`
 * states it. Keep the paths literal, because Metro resolves them when it builds the bundle.
 */
export const thingIcons = {
  alien: drawOnDemand<DrawingProps>(() => require('../drawings/Alien').Alien),
  atom: drawOnDemand<DrawingProps>(() => require('../drawings/Atom').Atom),
  babyBottle: drawOnDemand<DrawingProps>(() => require('../drawings/BabyBottle').BabyBottle),
  billboard: drawOnDemand<DrawingProps>(() => require('../drawings/Billboard').Billboard),
  box: drawOnDemand<DrawingProps>(() => require('../drawings/Box').Box),
  candle: drawOnDemand<DrawingProps>(() => require('../drawings/Candle').Candle),
  case: drawOnDemand<DrawingProps>(() => require('../drawings/Case').Case),
  cat: drawOnDemand<DrawingProps>(() => require('../drawings/Cat').Cat),
  compass: drawOnDemand<DrawingProps>(() => require('../drawings/Compass').Compass),
  constructionCone: drawOnDemand<DrawingProps>(
    () => require('../drawings/ConstructionCone').ConstructionCone,
  ),
  couch: drawOnDemand<DrawingProps>(() => require('../drawings/Couch').Couch),
  graduationCap: drawOnDemand<DrawingProps>(() => require('../drawings/GraduationCap').GraduationCap),
  hat: drawOnDemand<DrawingProps>(() => require('../drawings/Hat').Hat),
  mechanic: drawOnDemand<DrawingProps>(() => require('../drawings/Mechanic').Mechanic),
  medicalStar: drawOnDemand<DrawingProps>(() => require('../drawings/MedicalStar').MedicalStar),
  pacifier: drawOnDemand<DrawingProps>(() => require('../drawings/Pacifier').Pacifier),
  pill: drawOnDemand<DrawingProps>(() => require('../drawings/Pill').Pill),
  plant: drawOnDemand<DrawingProps>(() => require('../drawings/Plant').Plant),
  premiumDiamond: drawOnDemand<DrawingProps>(
    () => require('../drawings/PremiumDiamond').PremiumDiamond,
  ),
  ring: drawOnDemand<DrawingProps>(() => require('../drawings/Ring').Ring),
  science: drawOnDemand<DrawingProps>(() => require('../drawings/Science').Science),
  shapes: drawOnDemand<DrawingProps>(() => require('../drawings/Shapes').Shapes),
  shirt: drawOnDemand<DrawingProps>(() => require('../drawings/Shirt').Shirt),
  shoe: drawOnDemand<DrawingProps>(() => require('../drawings/Shoe').Shoe),
  snowflake: drawOnDemand<DrawingProps>(() => require('../drawings/Snowflake').Snowflake),
  stethoscope: drawOnDemand<DrawingProps>(() => require('../drawings/Stethoscope').Stethoscope),
  stiletto: drawOnDemand<DrawingProps>(() => require('../drawings/Stiletto').Stiletto),
  suitcase: drawOnDemand<DrawingProps>(() => require('../drawings/Suitcase').Suitcase),
  umbrella: drawOnDemand<DrawingProps>(() => require('../drawings/Umbrella').Umbrella),
};
