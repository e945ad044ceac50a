import { getTextScale } from './getTextScale';

/** The app's usual limit enlarges a text too little to cost it a line. */
const SLIGHT = 0.2;

/** The lines that a text may take, from those that it gets in the usual size. */
export const toLineLimit = (lines: number): number => Math.ceil(lines * (getTextScale() - SLIGHT));
