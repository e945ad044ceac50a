import { onDemand } from '~/component-library/icons/onDemand';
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

export const navigationIcons = {
  arrowBack: ArrowBack,
  arrowCircleDown: ArrowCircleDown,
  arrowCircleUp: ArrowCircleUp,
  arrowDownward: onDemand(async () => (await import('../drawings/ArrowDownward')).ArrowDownward),
  arrowForward: ArrowForward,
  arrowRightAlt: onDemand(async () => (await import('../drawings/ArrowRightAlt')).ArrowRightAlt),
  arrowUpward: onDemand(async () => (await import('../drawings/ArrowUpward')).ArrowUpward),
  chevronDown: ChevronDown,
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  chevronUp: ChevronUp,
  close: Close,
  compareArrows: onDemand(async () => (await import('../drawings/CompareArrows')).CompareArrows),
  exit: onDemand(async () => (await import('../drawings/Exit')).Exit),
  menu: Menu,
  moreHoriz: MoreHoriz,
  move: onDemand(async () => (await import('../drawings/Move')).Move),
  moreVert: onDemand(async () => (await import('../drawings/MoreVert')).MoreVert),
  subdirectoryArrowRight: onDemand(
    async () => (await import('../drawings/SubdirectoryArrowRight')).SubdirectoryArrowRight,
  ),
  swapVert: onDemand(async () => (await import('../drawings/SwapVert')).SwapVert),
  unfoldMore: onDemand(async () => (await import('../drawings/UnfoldMore')).UnfoldMore),
};
