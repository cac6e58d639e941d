import { spawn } from 'node:child_process';

const APP_PORT = 8081;

const run = (command: string, args: string[]) => {
  const child = spawn(command, args, { stdio: ['inherit', 'pipe', 'inherit'], env: process.env });
  child.on('exit', code => stop(code ?? 0));
  return child;
};

const stop = (code: number) => {
  children.forEach(child => child.kill());
  process.exit(code);
};

const backEnd = run('npx', ['tsx', 'watch', '--clear-screen=false', 'backend/main.ts']);
const bundler = run('npx', ['expo', 'start', '--web', '--port', String(APP_PORT)]);
const children = [backEnd, bundler];

let announced = false;
for (const child of children) {
  child.stdout.on('data', (text: Buffer) => {
    process.stdout.write(text);
    if (announced || !text.toString().includes('Waiting on')) return;
    announced = true;
    console.log(`\n  The app is ready: http://localhost:${APP_PORT}/phone.html\n`);
  });
}

process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
