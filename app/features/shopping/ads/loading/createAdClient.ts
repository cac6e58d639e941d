import { sendDecisionRequest } from '#/platform/services/adDecisions';
import type { AdClient } from '#/platform/services/adDecisions.types';

interface Options {
  host: string;
  networkId: number;
  siteId: number;
  logger: (line: string) => void;
}

export const createAdClient = ({ host, networkId, siteId, logger }: Options): AdClient => ({
  getDecisions: async ({ placements, ...request }) => {
    if (placements.length === 0) throw new Error('An ad request needs a placement');
    const untyped = placements.find(({ adTypes }) => !adTypes?.length);
    if (untyped) throw new Error(`The placement ${untyped.divName} names no ad type`);

    logger(`Asking for ads: ${placements.map(({ divName }) => divName).join(', ')}`);
    const { decisions } = await sendDecisionRequest(host, {
      ...request,
      placements: placements.map(placement => ({ ...placement, networkId, siteId })),
    });
    const lists = Object.entries(decisions ?? {}).map(([slot, won]) => [slot, [won].flat()]);
    return { decisions: Object.fromEntries(lists) };
  },
});
