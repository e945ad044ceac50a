/*
 * Maps arrow, chevron, menu and other navigation icon names to Android drawings. The table is
 * built eagerly but the drawings are not: each arrow holds a require that runs only when
 * drawOnDemand invokes it. Since require returns synchronously, no promise is involved on this
 * platform.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Each lookup is by key, so the order of entries has no effect on which drawing is returned.
 * Chevron and arrow names are close to one another, and a wrong path would still compile because
 * require is untyped. The type argument gives callers checked props, but it does not prove that
 * the export exists.
 */
export const navigationIcons = {
  arrowBack: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowBack').ArrowBack),
  arrowCircleDown: drawOnDemand<DrawingProps>(
    () => require('../drawings/ArrowCircleDown').ArrowCircleDown,
  ),
  arrowCircleUp: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowCircleUp').ArrowCircleUp),
  arrowDownward: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowDownward').ArrowDownward),
  arrowForward: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowForward').ArrowForward),
  arrowRightAlt: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowRightAlt').ArrowRightAlt),
  arrowUpward: drawOnDemand<DrawingProps>(() => require('../drawings/ArrowUpward').ArrowUpward),
  chevronDown: drawOnDemand<DrawingProps>(() => require('../drawings/ChevronDown').ChevronDown),
  chevronLeft: drawOnDemand<DrawingProps>(() => require('../drawings/ChevronLeft').ChevronLeft),
  chevronRight: drawOnDemand<DrawingProps>(() => require('../drawings/ChevronRight').ChevronRight),
  chevronUp: drawOnDemand<DrawingProps>(() => require('../drawings/ChevronUp').ChevronUp),
  close: drawOnDemand<DrawingProps>(() => require('../drawings/Close').Close),
  compareArrows: drawOnDemand<DrawingProps>(() => require('../drawings/CompareArrows').CompareArrows),
  exit: drawOnDemand<DrawingProps>(() => require('../drawings/Exit').Exit),
  menu: drawOnDemand<DrawingProps>(() => require('../drawings/Menu').Menu),
  moreHoriz: drawOnDemand<DrawingProps>(() => require('../drawings/MoreHoriz').MoreHoriz),
  move: drawOnDemand<DrawingProps>(() => require('../drawings/Move').Move),
  moreVert: drawOnDemand<DrawingProps>(() => require('../drawings/MoreVert').MoreVert),
  subdirectoryArrowRight: drawOnDemand<DrawingProps>(
    () => require('../drawings/SubdirectoryArrowRight').SubdirectoryArrowRight,
  ),
  swapVert: drawOnDemand<DrawingProps>(() => require('../drawings/SwapVert').SwapVert),
  unfoldMore: drawOnDemand<DrawingProps>(() => require('../drawings/UnfoldMore').UnfoldMore),
};
