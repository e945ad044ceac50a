/*
 * Returns the Redux `dispatch` function typed as `AppDispatch`, so that callers need no type
 * argument.
 */
import { useDispatch } from 'react-redux';

import type { AppDispatch } from './AppStore';

export const useReduxDispatch = (): AppDispatch => useDispatch<AppDispatch>();
