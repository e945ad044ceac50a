import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const navigationIcons = {
  arrowBack: onDemand<DrawingProps>(() => require('../drawings/ArrowBack').ArrowBack),
  arrowCircleDown: onDemand<DrawingProps>(
    () => require('../drawings/ArrowCircleDown').ArrowCircleDown,
  ),
  arrowCircleUp: onDemand<DrawingProps>(() => require('../drawings/ArrowCircleUp').ArrowCircleUp),
  arrowDownward: onDemand<DrawingProps>(() => require('../drawings/ArrowDownward').ArrowDownward),
  arrowForward: onDemand<DrawingProps>(() => require('../drawings/ArrowForward').ArrowForward),
  arrowRightAlt: onDemand<DrawingProps>(() => require('../drawings/ArrowRightAlt').ArrowRightAlt),
  arrowUpward: onDemand<DrawingProps>(() => require('../drawings/ArrowUpward').ArrowUpward),
  chevronDown: onDemand<DrawingProps>(() => require('../drawings/ChevronDown').ChevronDown),
  chevronLeft: onDemand<DrawingProps>(() => require('../drawings/ChevronLeft').ChevronLeft),
  chevronRight: onDemand<DrawingProps>(() => require('../drawings/ChevronRight').ChevronRight),
  chevronUp: onDemand<DrawingProps>(() => require('../drawings/ChevronUp').ChevronUp),
  close: onDemand<DrawingProps>(() => require('../drawings/Close').Close),
  compareArrows: onDemand<DrawingProps>(() => require('../drawings/CompareArrows').CompareArrows),
  exit: onDemand<DrawingProps>(() => require('../drawings/Exit').Exit),
  menu: onDemand<DrawingProps>(() => require('../drawings/Menu').Menu),
  moreHoriz: onDemand<DrawingProps>(() => require('../drawings/MoreHoriz').MoreHoriz),
  move: onDemand<DrawingProps>(() => require('../drawings/Move').Move),
  moreVert: onDemand<DrawingProps>(() => require('../drawings/MoreVert').MoreVert),
  subdirectoryArrowRight: onDemand<DrawingProps>(
    () => require('../drawings/SubdirectoryArrowRight').SubdirectoryArrowRight,
  ),
  swapVert: onDemand<DrawingProps>(() => require('../drawings/SwapVert').SwapVert),
  unfoldMore: onDemand<DrawingProps>(() => require('../drawings/UnfoldMore').UnfoldMore),
};
