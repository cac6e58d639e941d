/** Starts the local back-end and the development server, and ends both together. */
import { spawn, type ChildProcess } from 'node:child_process';
import { connect } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

import { patchLibraries } from './patchLibraries';

const USUAL_BACK_END_PORT = 4567;
const PATIENCE = 120_000;

const appPort = Number(process.env.APP_PORT ?? 8081);
const backEndPort = Number(process.env.BACKEND_PORT ?? USUAL_BACK_END_PORT);

const SERVERS = [
  {
    name: 'local back-end',
    port: backEndPort,
    setting: 'BACKEND_PORT',
    args: [require.resolve('tsx/cli'), 'watch', '--clear-screen=false', 'backend/main.ts'],
  },
  {
    name: 'development server',
    port: appPort,
    setting: 'APP_PORT',
    // On this machine only, as the back-end: its tools read and run whatever they are asked to.
    args: [
      require.resolve('expo/bin/cli'),
      'start',
      '--web',
      '--localhost',
      '--port',
      String(appPort),
    ],
  },
];

/** Each server leads a group of processes, so that its own children end with it. Windows has no groups. */
const hasGroups = process.platform !== 'win32';
const children: ChildProcess[] = [];

process.on('exit', () => {
  for (const { pid } of children) {
    try {
      if (pid) process.kill(hasGroups ? -pid : pid, 'SIGKILL');
    } catch {
      // It has ended by itself.
    }
  }
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

// Ending npm doesn't reach this script, which then gets another parent.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && process.exit(), 500);

const fail = (sentence: string) => {
  console.error(`\n  ${sentence}\n`);
  process.exit(1);
};

const answersOn = (port: number, host: string) =>
  new Promise<boolean>(resolve => {
    const socket = connect({ port, host });
    socket.on('error', () => resolve(false));
    socket.on('connect', () => {
      socket.destroy();
      resolve(true);
    });
  });

const answers = async (port: number) =>
  (await answersOn(port, '127.0.0.1')) || answersOn(port, '::1');

/** An open port says too little: Expo opens its own for a moment, long before it serves, to see if it is free. */
const serves = (port: number) =>
  fetch(`http://localhost:${port}/status`, { signal: AbortSignal.timeout(5000) }).then(
    () => true,
    () => false,
  );

const start = async ({ name, port, args }: (typeof SERVERS)[number]) => {
  const child = spawn(process.execPath, args, {
    stdio: ['ignore', 'inherit', 'inherit'],
    detached: hasGroups,
    // Expo would open the app without the page around it.
    env: { ...process.env, BROWSER: 'none', NODE_ENV: 'development' },
  });
  children.push(child);
  child.on('exit', () => fail(`The ${name} has stopped: the lines above say why.`));

  const deadline = Date.now() + PATIENCE;
  while (!(await serves(port))) {
    if (Date.now() > deadline) fail(`The ${name} didn't start: the lines above say why.`);
    await sleep(200);
  }
};

const main = async () => {
  for (const { name, port, setting } of SERVERS) {
    if (!(await answers(port))) continue;
    fail(
      `Port ${port}, which the ${name} needs, is taken: end what runs there, or choose another with ${setting}=${port + 1} npm start.`,
    );
  }
  patchLibraries();
  await Promise.all(SERVERS.map(start));
  // Expo names an address of its own just now; ours should be the last word.
  await sleep(1000);
  const query =
    backEndPort === USUAL_BACK_END_PORT ? '' : `?backEnd=http://localhost:${backEndPort}/`;
  console.log(`\n  The app is ready: http://localhost:${appPort}/phone.html${query}\n`);
};

void main();
