import assert from 'node:assert/strict';
import { ACTIONS } from './actions.ts';
import { openingBalances } from './balances.ts';
import { checkEffect } from './checkEffect.ts';
import { checkFigures } from './checkFigures.ts';
import { openWorld } from './World.ts';

const STEPS = 40;

/**
 * Takes random actions in one household, and checks the transactions after each action. Regularly
 * also checks the totals that the app shows. If a check fails, the error lists all actions so far.
 */
export async function live(seed: string): Promise<void> {
  const world = openWorld(seed);
  const done: string[] = [];
  const edited = new Set<string>();
  let openings = new Map<string, number>();
  try {
    for (let step = 1; step <= STEPS; step += 1) {
      world.takeTurns();
      const name = world.random.pick(Object.keys(ACTIONS));
      const before = world.transactions();
      done.push(`${world.today()} ${name}`);
      const effect = await ACTIONS[name]!(world);
      if (!effect) {
        done.pop();
        continue;
      }
      for (const row of before) if (effect.changes?.(row)) edited.add(row.id);
      checkEffect(before, world.transactions(), effect);
      if (effect.isOtherHousehold) openings = new Map();
      const now = openingBalances(world.accounts(), world.transactions());
      for (const [id, cents] of now) {
        assert.equal(cents, openings.get(id) ?? cents, `${id} moved by more than its transactions`);
      }
      openings = now;
      if (step % 3 === 0) await checkFigures(world, edited);
    }
  } catch (error) {
    const steps = done.map((line) => `  ${line}`).join('\n');
    throw new Error(`MONEY_SEED=${seed} (${world.person}):\n${steps}`, { cause: error });
  }
}
