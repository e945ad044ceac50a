import { useContext } from 'react';
import { ScreenWrapperContext, type ScreenWrapperValue } from './ScreenWrapperContext';

export const useScreenWrapperContext = (): ScreenWrapperValue => useContext(ScreenWrapperContext);
