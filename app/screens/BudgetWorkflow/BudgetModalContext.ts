import { createContext } from 'react';
import { Route } from '~/navigation/helpers/Route';

/** The app-modal route that holds the set-up. */
export const BudgetModalContext = createContext<Route>(Route.AppModal_Budget);
