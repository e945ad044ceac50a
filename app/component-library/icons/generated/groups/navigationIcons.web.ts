/*
 * Maps navigation icon names to web drawings, with eleven loaded alongside this module and ten
 * fetched on demand. The static ones include the back arrow, the chevrons, close and menu, and
 * they can render on first paint without waiting for a chunk. The rest reach drawOnDemand as async
 * loaders.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { ArrowBack } from '../drawings/ArrowBack';
import { ArrowCircleDown } from '../drawings/ArrowCircleDown';
import { ArrowCircleUp } from '../drawings/ArrowCircleUp';
import { ArrowForward } from '../drawings/ArrowForward';
import { ChevronDown } from '../drawings/ChevronDown';
import { ChevronLeft } from '../drawings/ChevronLeft';
import { ChevronRight } from '../drawings/ChevronRight';
import { ChevronUp } from '../drawings/ChevronUp';
import { Close } from '../drawings/Close';
import { Menu } from '../drawings/Menu';
import { MoreHoriz } from '../drawings/MoreHoriz';

/**
 * Related icons can load differently: arrowForward is immediate, but arrowDownward is deferred,
 * and moreHoriz is immediate while moreVert is deferred. Code that shows such a pair together
 * should not assume both appear at the same moment.
 */
export const navigationIcons = {
  arrowBack: ArrowBack,
  arrowCircleDown: ArrowCircleDown,
  arrowCircleUp: ArrowCircleUp,
  arrowDownward: drawOnDemand(async () => (await import('../drawings/ArrowDownward')).ArrowDownward),
  arrowForward: ArrowForward,
  arrowRightAlt: drawOnDemand(async () => (await import('../drawings/ArrowRightAlt')).ArrowRightAlt),
  arrowUpward: drawOnDemand(async () => (await import('../drawings/ArrowUpward')).ArrowUpward),
  chevronDown: ChevronDown,
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  chevronUp: ChevronUp,
  close: Close,
  compareArrows: drawOnDemand(async () => (await import('../drawings/CompareArrows')).CompareArrows),
  exit: drawOnDemand(async () => (await import('../drawings/Exit')).Exit),
  menu: Menu,
  moreHoriz: MoreHoriz,
  move: drawOnDemand(async () => (await import('../drawings/Move')).Move),
  moreVert: drawOnDemand(async () => (await import('../drawings/MoreVert')).MoreVert),
  subdirectoryArrowRight: drawOnDemand(
    async () => (await import('../drawings/SubdirectoryArrowRight')).SubdirectoryArrowRight,
  ),
  swapVert: drawOnDemand(async () => (await import('../drawings/SwapVert')).SwapVert),
  unfoldMore: drawOnDemand(async () => (await import('../drawings/UnfoldMore')).UnfoldMore),
};
