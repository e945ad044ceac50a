/*
 * Starts the service from the command line and keeps it running until a signal ends it. It reads
 * the options, starts the server with paths resolved against the folder above this one, and prints
 * how to sign in. Bad options and known start failures end the process with one sentence and exit
 * code 1, while an unexpected error is thrown again with its stack.
 */
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { networkNames } from './ownNames.ts';
import { sampleSignIn } from './sampleSignIn.ts';
import { DataFileError, startService } from './server.ts';

const fromRoot = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));

/**
 * The `never` return type tells the compiler that nothing after a call runs, so callers need no
 * fallback value.
 */
function fail(sentence: string): never {
  console.error(sentence);
  process.exit(1);
}

function readOptions() {
  try {
    const { values } = parseArgs({
      options: {
        port: { type: 'string' },
        reset: { type: 'boolean', default: false },
        host: { type: 'boolean', default: false },
        controls: { type: 'boolean', default: false },
      },
    });
    // The option wins over the PORT variable. Text such as `abc` becomes NaN, which the integer
    // check rejects.
    const port = Number(values.port ?? process.env['PORT'] ?? 4000);
    if (!Number.isInteger(port) || port < 0 || port > 65_535) fail('The port must be a number.');
    const { reset, host: isOpenToNetwork, controls: hasControls } = values;
    return { port, reset, isOpenToNetwork, hasControls };
  } catch (error) {
    return fail((error as Error).message);
  }
}

const { port, reset, isOpenToNetwork, hasControls } = readOptions();

try {
  const service = await startService({
    port,
    reset,
    isOpenToNetwork,
    hasControls,
    databasePath: fromRoot('.local/household.sqlite'),
    webRoot: resolve(fromRoot('.'), process.env['WEB_ROOT'] ?? 'dist/web'),
    formerBuilds: fromRoot('dist/drafts'),
  });
  const { email, password } = sampleSignIn;
  // Shows how to sign in. The password is not secret, because this user has only sample data.
  process.stdout.write(
    `Velmor Money is running at ${service.url} (sign in as ${email}, password ${password})\n`,
  );
  if (isOpenToNetwork) {
    // Reads the number from the URL, because `port` may be 0, which lets the system choose one.
    const { port: taken } = new URL(service.url);
    console.info(`Anyone on your network can reach it too: http://${networkNames()[0]}:${taken}`);
  }
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // `once` removes the handler after the first signal, so a second Ctrl+C ends the process even
    // if closing hangs.
    process.once(signal, () => void service.close().then(() => process.exit(0)));
  }
} catch (error) {
  const { code, syscall, message } = error as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE') {
    fail(
      `Port ${port} is already in use. Stop the program that uses it, or choose another port with --port.`,
    );
  }
  // Must come after the check for EADDRINUSE, which is a `listen` error too and would otherwise
  // get this vaguer sentence.
  if (syscall === 'listen') fail(`Port ${port} cannot be used: ${message}.`);
  if (error instanceof DataFileError) fail(message);
  throw error;
}
