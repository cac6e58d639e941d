import type { OrderRecord } from '../../types';

/** With more merchants than this, the last tile counts the orders of the rest. */
const TILES = 5;

/** The merchants that get a tile, by their id, and how many orders are left over. Takes the newest order first. */
export const summariseMerchants = (orders: readonly OrderRecord[]) => {
  const byId = new Map<number, { id: number; logoURL: string; numberOfOrders: number }>();
  for (const { merchantInfo } of orders) {
    const id = merchantInfo?.id;
    if (id === undefined || id === null) continue;
    const merchant = byId.get(id) ?? { id, logoURL: merchantInfo.logoUrl ?? '', numberOfOrders: 0 };
    merchant.numberOfOrders += 1;
    byId.set(id, merchant);
  }
  const all = [...byId.values()].toSorted((one, other) => one.id - other.id);
  const shown = all.length > TILES ? all.slice(0, TILES - 1) : all;
  const covered = shown.reduce((sum, { numberOfOrders }) => sum + numberOfOrders, 0);
  return { shown, remainder: orders.length - covered };
};
