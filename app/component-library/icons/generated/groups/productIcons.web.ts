/*
 * Maps product, loan and dashboard icon names to web drawings. Only dashboard is imported
 * statically; the other thirteen entries wait for a dynamic import started through drawOnDemand.
 */
import { drawOnDemand } from '../../drawOnDemand';
import { Dashboard } from '../drawings/Dashboard';

/**
 * dashboard needs no loader because its component is already bound when this object is created.
 * customizeDashboard is a separate drawing and stays deferred, so it is not available as early as
 * dashboard.
 */
export const productIcons = {
  appTheme: drawOnDemand(async () => (await import('../drawings/AppTheme')).AppTheme),
  autoLoan: drawOnDemand(async () => (await import('../drawings/AutoLoan')).AutoLoan),
  creditCardLoan: drawOnDemand(async () => (await import('../drawings/CreditCardLoan')).CreditCardLoan),
  customizeDashboard: drawOnDemand(
    async () => (await import('../drawings/CustomizeDashboard')).CustomizeDashboard,
  ),
  dashboard: Dashboard,
  employeeBenefit: drawOnDemand(
    async () => (await import('../drawings/EmployeeBenefit')).EmployeeBenefit,
  ),
  offers: drawOnDemand(async () => (await import('../drawings/Offers')).Offers),
  otherLoan: drawOnDemand(async () => (await import('../drawings/OtherLoan')).OtherLoan),
  projection: drawOnDemand(async () => (await import('../drawings/Projection')).Projection),
  review: drawOnDemand(async () => (await import('../drawings/Review')).Review),
  rewards: drawOnDemand(async () => (await import('../drawings/Rewards')).Rewards),
  spendLimit: drawOnDemand(async () => (await import('../drawings/SpendLimit')).SpendLimit),
  studentLoan: drawOnDemand(async () => (await import('../drawings/StudentLoan')).StudentLoan),
  widgets: drawOnDemand(async () => (await import('../drawings/Widgets')).Widgets),
};
