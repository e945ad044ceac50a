import { onDemand } from '~/component-library/icons/onDemand';
import { Dashboard } from '../drawings/Dashboard';

export const productIcons = {
  appTheme: onDemand(async () => (await import('../drawings/AppTheme')).AppTheme),
  autoLoan: onDemand(async () => (await import('../drawings/AutoLoan')).AutoLoan),
  creditCardLoan: onDemand(async () => (await import('../drawings/CreditCardLoan')).CreditCardLoan),
  customizeDashboard: onDemand(
    async () => (await import('../drawings/CustomizeDashboard')).CustomizeDashboard,
  ),
  dashboard: Dashboard,
  employeeBenefit: onDemand(
    async () => (await import('../drawings/EmployeeBenefit')).EmployeeBenefit,
  ),
  offers: onDemand(async () => (await import('../drawings/Offers')).Offers),
  otherLoan: onDemand(async () => (await import('../drawings/OtherLoan')).OtherLoan),
  projection: onDemand(async () => (await import('../drawings/Projection')).Projection),
  review: onDemand(async () => (await import('../drawings/Review')).Review),
  rewards: onDemand(async () => (await import('../drawings/Rewards')).Rewards),
  spendLimit: onDemand(async () => (await import('../drawings/SpendLimit')).SpendLimit),
  studentLoan: onDemand(async () => (await import('../drawings/StudentLoan')).StudentLoan),
  widgets: onDemand(async () => (await import('../drawings/Widgets')).Widgets),
};
