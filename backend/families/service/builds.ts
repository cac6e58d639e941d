import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';

const PULL_REQUESTS: [number: number, title: string, hasExpired?: boolean][] = [
  [987, 'Try a bolder type scale on the order screens', true],
  [1203, 'Show the pay day on the payment schedule'],
  [1241, 'Keep the map still while a store’s card opens'],
  [1188, 'Wishlists: sort by price'],
  [1236, 'Shorter wording for the late-payment banner'],
  [1219, 'Retry the feed after a lost connection'],
];

const keyOf = (number: number, system: string) => `local-${system}-${number}`;

/** The builds of open pull requests, as the document store lists them and the update service hands them out. */
export const builds = async (server: FastifyInstance) => {
  server.get('/document-store/codepushPullrequests', async () =>
    PULL_REQUESTS.map(([number, pullrequestTitle]) => ({
      id: String(number),
      pullrequestTitle,
      iosCodepushDeploymentKey: keyOf(number, 'ios'),
      androidCodepushDeploymentKey: keyOf(number, 'android'),
    })),
  );

  server.get<{ Params: { key: string } }>('/builds/:key', async ({ params: { key } }) => {
    const build = PULL_REQUESTS.find(
      ([number, , hasExpired]) =>
        !hasExpired && [keyOf(number, 'ios'), keyOf(number, 'android')].includes(key),
    );
    if (!build) throw notFound('build');
    return { label: `v${build[0]}`, deploymentKey: key };
  });
};
