/*
 * Gives one theme's durations as numbers and its easings as curve functions built from four Bézier
 * control points. An unknown duration logs an error and gives 0.
 */
import { Easing } from 'react-native-reanimated';
import { extractInternalThemeData } from '../theme/internalThemeData';
import type { EasingCurve, Theme } from '../theme/Theme';
import type { DurationToken, EasingToken } from '../tokens/TokenName';
import { lookUpToken } from './lookUpToken';

type Points = readonly [number, number, number, number];

const LINEAR: Points = [0, 0, 1, 1];
const curves = new Map<string, EasingCurve>();

export const bindMotionResolver = (theme: Theme) => ({
  duration: (token: DurationToken): number =>
    lookUpToken(extractInternalThemeData(theme)?.motionDuration, token, 0),
  easing: (token: EasingToken): EasingCurve => {
    let curve = curves.get(token);
    if (!curve) {
      const table = extractInternalThemeData(theme)?.motionEasing;
      // An unknown token falls back to a straight line, which is cached as well, so its error
      // isn't logged again on the next call.
      curve = Easing.bezier(...lookUpToken(table, token, LINEAR));
      curves.set(token, curve);
    }
    return curve;
  },
});
