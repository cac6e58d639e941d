import Fastify from 'fastify';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';
import type { BrowserContext } from 'playwright-core';

/** Names the server of `npm start`, to use the sources as they are saved in place of an export. */
export const APP_SERVER = process.env.APP_SERVER;

const KEPT_SCRIPTS = join(__dirname, '..', '..', 'dist', 'look', 'scripts');
const RESTART_SECONDS = 40;

interface Answer {
  status: number;
  type: string;
  body: Buffer;
}

const keptFile = (path: string) =>
  join(KEPT_SCRIPTS, `${createHash('sha1').update(path).digest('hex')}.js`);

const ask = async (path: string, secondsLeft = RESTART_SECONDS): Promise<Answer> => {
  try {
    const answer = await fetch(new URL(path, APP_SERVER));
    const body = Buffer.from(await answer.arrayBuffer());
    return { status: answer.status, type: answer.headers.get('content-type') ?? '', body };
  } catch (cause) {
    if (secondsLeft === 0)
      throw new Error(`Nothing answers at ${APP_SERVER}: npm start`, { cause });
    await sleep(1000);
    return ask(path, secondsLeft - 1);
  }
};

const readBuildError = ({ body }: Answer) => {
  const text = body.toString();
  const message: string = text.startsWith('{') ? (JSON.parse(text).message ?? text) : text;
  return stripVTControlCharacters(message).split('\n').slice(0, 12).join('\n');
};

/** What others save stays out of the page, and so does the bundler's sign that it is building. */
export const calmDevelopmentPage = async (context: BrowserContext) => {
  await context.routeWebSocket(/./, () => {});
  await context.addInitScript(`{
    const sheet = new CSSStyleSheet();
    sheet.replaceSync('.__expo_fast_refresh { display: none !important }');
    document.adoptedStyleSheets.push(sheet);
  }`);
};

/**
 * Stands before the development server, which several people share. A run sees each script as it first got it, and
 * for one that doesn't build at the moment it gets the last that worked.
 */
export const buildDevelopmentApp = () => {
  const server = Fastify({ forceCloseConnections: true });
  const answers = new Map<string, Promise<Answer>>();
  const built = new Map<string, Buffer>();
  const buildErrors = new Set<string>();

  const load = async (path: string): Promise<Answer> => {
    const answer = await ask(path);
    if (!path.includes('.bundle?')) return answer;
    if (answer.status === 200) {
      built.set(path, answer.body);
      return answer;
    }
    const script = path.slice(1, path.indexOf('.bundle?'));
    const isKept = existsSync(keptFile(path));
    const outcome = isKept ? 'is OLD in this run' : 'is missing';
    buildErrors.add(`${script} ${outcome}, because it doesn't build:\n${readBuildError(answer)}`);
    if (!isKept) return answer;
    return { status: 200, type: 'text/javascript', body: readFileSync(keptFile(path)) };
  };

  // The development server has the app's page for every address.
  server.get('/closed', async (_request, reply) => reply.type('text/html').send(''));
  server.get('/*', async ({ url }, reply) => {
    if (!answers.has(url)) answers.set(url, load(url));
    const { status, type, body } = await answers.get(url)!;
    return reply.code(status).type(type).send(body);
  });

  const keepScripts = () => {
    mkdirSync(KEPT_SCRIPTS, { recursive: true });
    for (const [path, body] of built) {
      // Other runs read these files meanwhile.
      const draft = `${keptFile(path)}.${process.pid}`;
      writeFileSync(draft, body);
      renameSync(draft, keptFile(path));
    }
    built.clear();
  };

  return { server, buildErrors, keepScripts, waitForServer: () => ask('/status') };
};
