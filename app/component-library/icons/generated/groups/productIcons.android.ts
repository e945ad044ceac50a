/*
 * Maps product, loan and dashboard icon names to Android drawings. Every entry passes drawOnDemand
 * a synchronous loader, and the drawing's module is evaluated when that loader first runs.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * dashboard is deferred like the rest, although the web table holds that component directly. Key,
 * path and export have to agree: creditCardLoan loads '../drawings/CreditCardLoan' and reads
 * CreditCardLoan from it. Only the path is resolved at build time.
 */
export const productIcons = {
  appTheme: drawOnDemand<DrawingProps>(() => require('../drawings/AppTheme').AppTheme),
  autoLoan: drawOnDemand<DrawingProps>(() => require('../drawings/AutoLoan').AutoLoan),
  creditCardLoan: drawOnDemand<DrawingProps>(
    () => require('../drawings/CreditCardLoan').CreditCardLoan,
  ),
  customizeDashboard: drawOnDemand<DrawingProps>(
    () => require('../drawings/CustomizeDashboard').CustomizeDashboard,
  ),
  dashboard: drawOnDemand<DrawingProps>(() => require('../drawings/Dashboard').Dashboard),
  employeeBenefit: drawOnDemand<DrawingProps>(
    () => require('../drawings/EmployeeBenefit').EmployeeBenefit,
  ),
  offers: drawOnDemand<DrawingProps>(() => require('../drawings/Offers').Offers),
  otherLoan: drawOnDemand<DrawingProps>(() => require('../drawings/OtherLoan').OtherLoan),
  projection: drawOnDemand<DrawingProps>(() => require('../drawings/Projection').Projection),
  review: drawOnDemand<DrawingProps>(() => require('../drawings/Review').Review),
  rewards: drawOnDemand<DrawingProps>(() => require('../drawings/Rewards').Rewards),
  spendLimit: drawOnDemand<DrawingProps>(() => require('../drawings/SpendLimit').SpendLimit),
  studentLoan: drawOnDemand<DrawingProps>(() => require('../drawings/StudentLoan').StudentLoan),
  widgets: drawOnDemand<DrawingProps>(() => require('../drawings/Widgets').Widgets),
};
