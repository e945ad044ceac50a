import { getTextScale } from '../text/getTextScale';

/** In characters of the usual size: what fits a card's button on the narrowest phone. */
const LINE_LENGTH = 24;

/** Whether a label could be cut off on one line, so that its button has to be able to grow. */
export const mayWrap = (label: string): boolean => label.length * getTextScale() > LINE_LENGTH;
