/*
 * Builds the fake from a copy of the Android object, whose methods do nothing.
 */
import { createFake } from '../testing/createFake';
import { otherTabs as none } from './otherTabs.android';
import type { OtherTabs } from './types';

export const otherTabs = createFake<OtherTabs>(() => ({ ...none }));
