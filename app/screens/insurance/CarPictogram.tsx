/*
 * Draws the large car picture that the insurance introductions share.
 */
import { Pictogram } from '~/component-library';

export const CarPictogram = () => <Pictogram name="car" size={128} hasContainer />;
