import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const productIcons = {
  appTheme: onDemand<DrawingProps>(() => require('../drawings/AppTheme').AppTheme),
  autoLoan: onDemand<DrawingProps>(() => require('../drawings/AutoLoan').AutoLoan),
  creditCardLoan: onDemand<DrawingProps>(
    () => require('../drawings/CreditCardLoan').CreditCardLoan,
  ),
  customizeDashboard: onDemand<DrawingProps>(
    () => require('../drawings/CustomizeDashboard').CustomizeDashboard,
  ),
  dashboard: onDemand<DrawingProps>(() => require('../drawings/Dashboard').Dashboard),
  employeeBenefit: onDemand<DrawingProps>(
    () => require('../drawings/EmployeeBenefit').EmployeeBenefit,
  ),
  offers: onDemand<DrawingProps>(() => require('../drawings/Offers').Offers),
  otherLoan: onDemand<DrawingProps>(() => require('../drawings/OtherLoan').OtherLoan),
  projection: onDemand<DrawingProps>(() => require('../drawings/Projection').Projection),
  review: onDemand<DrawingProps>(() => require('../drawings/Review').Review),
  rewards: onDemand<DrawingProps>(() => require('../drawings/Rewards').Rewards),
  spendLimit: onDemand<DrawingProps>(() => require('../drawings/SpendLimit').SpendLimit),
  studentLoan: onDemand<DrawingProps>(() => require('../drawings/StudentLoan').StudentLoan),
  widgets: onDemand<DrawingProps>(() => require('../drawings/Widgets').Widgets),
};
