import { appInit } from './appInit';
import type { RootAppModule } from './createLazyAppComponent';
import { basePhases, secondPhases, synchronousPhases } from './phases';
import { startupLog } from './startupLog';

startupLog.markPoint('initializeCore_end');

void appInit(
  synchronousPhases,
  basePhases,
  secondPhases,
  async () => require('~/App/RootApp') as RootAppModule,
);
