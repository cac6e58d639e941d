import type { FastifyInstance } from 'fastify';

import type { PhoneChoice } from '#/platform/device/phoneChoice.web';
import { features } from '../../flagSets/features';
import type { Asker, Flags } from '../../flagSets/types';
import { hostOf } from '../../links';
import { findByEmail } from '../../state/consumers';

type Question = Omit<Asker, 'host' | 'locale'> & { custom?: { currentLocale?: string } } & Partial<
    Pick<PhoneChoice, 'flagSet' | 'guest'>
  >;

const GENERATIONS = {
  newest: ['both', 'newest'],
  older: ['both', 'older'],
  trials: ['both', 'newest', 'trials'],
} as const;

const collect = (set: keyof typeof GENERATIONS, asker: Asker): Flags[] =>
  features
    .map(feature => (typeof feature === 'function' ? feature(asker) : feature))
    .flatMap(sets => GENERATIONS[set].map(name => sets[name] ?? {}));

/** What the flag service switches on top of the app's own defaults. */
export const flags = async (server: FastifyInstance) => {
  server.post<{ Body: Question }>('/flags', async request => {
    const { flagSet = 'newest', guest, custom, ...user } = request.body;
    const locale = custom?.currentLocale ?? 'en-US';
    const consumer = findByEmail(user.email ?? '');
    // The rewards' calls name no language: the texts follow the phone that was used last.
    if (consumer && custom?.currentLocale) consumer.preferredLocale = locale;
    const parts =
      flagSet === 'defaults' ? [] : collect(flagSet, { ...user, locale, host: hostOf(request) });
    if (guest) parts.push({ 'browse-for-guest': true });

    // Two features, or a feature and one of its generations, may each give values to one flag.
    const answer: Record<string, object> = {};
    for (const [name, value] of parts.flatMap(part => Object.entries(part))) {
      answer[name] = { ...answer[name], enabled: true, ...(value !== true && value) };
    }
    return answer;
  });
};
