/*
 * Reads a value from the Redux state with the app's `RootState` type already applied, and
 * re-renders when the selected value changes.
 */
import { useSelector } from 'react-redux';

import type { RootState } from './RootState';

export const useRedux = <Selected>(
  selector: (state: RootState) => Selected,
  isEqual?: (left: Selected, right: Selected) => boolean,
): Selected => useSelector(selector, isEqual);
