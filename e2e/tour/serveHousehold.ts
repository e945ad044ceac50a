// A household in a process of its own, for a runner that can't load the service. It tells its
// address at the start, and again whenever a message has had it made afresh.
import '../../service/testEvening.ts';
import { startHousehold } from '../support/app.ts';

let household = await startHousehold();
process.send!(household.url);

process.on('message', async () => {
  await household.close();
  household = await startHousehold(household.url);
  process.send!(household.url);
});

process.on('disconnect', () => void household.close());
