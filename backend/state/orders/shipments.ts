import { randomUUID } from 'node:crypto';

import { cityOf, type Place } from '../../shop/locations';
import type { Consumer } from '../consumers';
import { DAY, timeFromNow } from '../dates';
import { perConsumer } from '../perConsumer';
import { type Order, ordersOf } from './orders';
import { type OrderKind, seededOrderId } from './seeds/kinds';

interface Checkpoint {
  status: string;
  time: string;
  address: string;
}

export interface Shipment {
  id: string;
  orderId: string | null;
  merchantId: string | null;
  merchantName: string | null;
  trackingNumber: string;
  courier: string;
  status: string;
  estimatedArrival: string | null;
  place: Place | null;
  /** Newest first. */
  checkpoints: Checkpoint[];
  preferences: { isPushNotificationsEnabled: boolean; isEmailNotificationsEnabled: boolean };
  /** Where the shop has told us of the parcel: from then on it moves. */
  sentAt?: string;
}

export const COURIERS = [
  { name: 'Swift Parcel', slug: 'swift-parcel', numbers: /^SP/i },
  { name: 'Harbour Post', slug: 'harbour-post', numbers: /^\d+$/ },
  { name: 'Two Wheels', slug: 'two-wheels', numbers: /^TW/i },
];

export const courierOf = (trackingNumber: string) =>
  COURIERS.find(({ numbers }) => numbers.test(trackingNumber));

/** The shop's warehouse, the courier's hub and the consumer's town. */
const ROADS: Record<string, [string, string, string]> = {
  AU: ['Melbourne, VIC, 3000', 'Albury, NSW, 2640', 'Sydney, NSW, 2000'],
  NZ: ['Wellington, 6011', 'Hamilton, 3204', 'Auckland, 1010'],
  US: ['Reno, NV, 89502', 'Sacramento, CA, 95814', 'San Francisco, CA, 94103'],
  CA: ['Toronto, ON', 'Kingston, ON', 'Montréal, QC'],
  GB: ['Leeds, LS10', 'Coventry, CV3', 'London, EC1A'],
  FR: ['Lyon, 69007', 'Auxerre, 89000', 'Paris, 75011'],
  IT: ['Firenze, 50127', 'Bologna, 40128', 'Milano, 20121'],
  ES: ['Barcelona, 08040', 'Zaragoza, 50197', 'Madrid, 28013'],
};

type Scan = [status: string, stop: 0 | 1 | 2];

const ANNOUNCED: Scan[] = [['Info Received', 0]];
const ON_THE_ROAD: Scan[] = [...ANNOUNCED, ['In Transit', 0], ['In Transit', 1]];
const IN_THE_VAN: Scan[] = [...ON_THE_ROAD, ['In Transit', 2], ['Out for Delivery', 2]];
const DELIVERED: Scan[] = [...IN_THE_VAN, ['Delivered', 2]];

interface Seed {
  trackingNumber: string;
  order?: OrderKind;
  /** As the consumer typed it. */
  shop?: string;
  /** Oldest first. The last one gives the status. */
  scans: Scan[];
  status?: string;
  lastScanDaysAgo?: number;
  arrivesInDays?: number;
}

const SEEDS = {
  inTransit: {
    order: 'plain',
    trackingNumber: 'SP4820917364',
    scans: ON_THE_ROAD,
    arrivesInDays: 2,
  },
  outForDelivery: {
    order: 'promo',
    trackingNumber: 'TW77301958',
    scans: IN_THE_VAN,
    arrivesInDays: 0,
  },
  announced: {
    order: 'abroad',
    trackingNumber: 'SP5093318270',
    scans: ANNOUNCED,
    arrivesInDays: 6,
  },
  pending: { trackingNumber: '94001118992233447701', scans: [], status: 'Pending' },
  delivered: {
    order: 'twoOnOneDay',
    trackingNumber: '73920145568812',
    scans: DELIVERED,
    lastScanDaysAgo: 18,
    arrivesInDays: -18,
  },
  failed: {
    shop: 'Atelier Nove',
    trackingNumber: 'TW61820447',
    scans: [...IN_THE_VAN, ['Failed', 2]],
    lastScanDaysAgo: 3,
  },
  unknown: { shop: 'Kiln & Clay', trackingNumber: 'SP1177402985', scans: [], status: 'Unknown' },
  expired: {
    shop: 'Marlow Vinyl',
    trackingNumber: '50288417730165',
    scans: [...ANNOUNCED, ['Expired', 0]],
    lastScanDaysAgo: 31,
  },
  // A status that the app has no word for.
  inCustoms: {
    shop: 'Hana Paper',
    trackingNumber: 'SP8830025541',
    scans: [...ON_THE_ROAD, ['Held at Customs', 1]],
  },
} satisfies Record<string, Seed>;

export type ShipmentKind = keyof typeof SEEDS;

const KINDS = Object.keys(SEEDS) as ShipmentKind[];
const DAYS_BETWEEN_SCANS = 0.57;

export const seededShipmentId = ({ number }: Pick<Consumer, 'number'>, kind: ShipmentKind) =>
  `5ea1ed00-0000-4000-8000-${String(number * 100 + KINDS.indexOf(kind)).padStart(12, '0')}`;

type Entries = Pick<Shipment, 'id' | 'trackingNumber' | 'courier' | 'orderId' | 'merchantName'>;

/** Before its courier has said anything. */
export const newShipment = (consumer: Consumer, entries: Entries): Shipment => {
  const order = ordersOf(consumer).find(({ id }) => String(id) === entries.orderId);
  return {
    ...entries,
    merchantId: order ? String(order.store.merchantId) : null,
    merchantName: order?.store.name ?? entries.merchantName,
    status: 'Pending',
    estimatedArrival: null,
    place: null,
    checkpoints: [],
    preferences: { isPushNotificationsEnabled: true, isEmailNotificationsEnabled: false },
  };
};

/** What the scans up to now tell. */
const progressOf = ({ countryCode }: Consumer, scans: Scan[], lastScanDaysAgo: number) => {
  const road = ROADS[countryCode] ?? ROADS.US;
  const { latitude, longitude } = cityOf(countryCode);
  const [status, stop] = scans.at(-1) ?? ['Pending', 0];
  return {
    status,
    place: scans.length > 1 ? { latitude: latitude + (2 - stop) * 0.8, longitude } : null,
    checkpoints: scans.toReversed().map((scan, index) => ({
      status: scan[0],
      address: road[scan[1]],
      time: timeFromNow(-lastScanDaysAgo - index * DAYS_BETWEEN_SCANS),
    })),
  };
};

const seedShipment = (consumer: Consumer, kind: ShipmentKind): Shipment => {
  const seed: Seed = SEEDS[kind];
  const { trackingNumber, scans, lastScanDaysAgo = 0.12, arrivesInDays } = seed;
  const orderId = seed.order && seededOrderId(consumer, seed.order);
  const hasOrder = ordersOf(consumer).some(({ id }) => id === orderId);
  return {
    ...newShipment(consumer, {
      id: seededShipmentId(consumer, kind),
      trackingNumber,
      courier: (courierOf(trackingNumber) ?? COURIERS[0]).slug,
      orderId: hasOrder ? String(orderId) : null,
      merchantName: seed.shop ?? null,
    }),
    ...progressOf(consumer, scans, lastScanDaysAgo),
    ...(seed.status && { status: seed.status }),
    estimatedArrival: arrivesInDays === undefined ? null : timeFromNow(arrivesInDays),
  };
};

const heldBy = perConsumer(consumer => {
  if (!consumer.hasHistory) return [];
  const kinds = KINDS.filter(kind => kind !== 'inCustoms' || consumer.email.startsWith('many@'));
  return kinds.map(kind => seedShipment(consumer, kind));
});

/** Newest first, as far as they have come. */
export const shipmentsOf = (consumer: Consumer) => {
  const held = heldBy(consumer);
  for (const shipment of held) {
    if (!shipment.sentAt) continue;
    const days = (Date.now() - Date.parse(shipment.sentAt)) / DAY;
    const count = Math.min(Math.floor(days / DAYS_BETWEEN_SCANS), DELIVERED.length);
    const scans = DELIVERED.slice(0, count);
    Object.assign(shipment, progressOf(consumer, scans, days - count * DAYS_BETWEEN_SCANS));
  }
  return held;
};

/** A shop tells us of what it sends. Of a purchase by card it doesn't know that it was ours. */
export const sendParcel = (consumer: Consumer, { id, channel, source, hasGiftCard }: Order) => {
  if (channel !== 'ONLINE' || source !== 'MERCHANT' || hasGiftCard) return;
  const entries = {
    id: randomUUID(),
    orderId: String(id),
    merchantName: null,
    trackingNumber: `SP${4_100_000_000 + id * 37}`,
    courier: COURIERS[0].slug,
  };
  heldBy(consumer).unshift({
    ...newShipment(consumer, entries),
    sentAt: timeFromNow(0),
    estimatedArrival: timeFromNow(DELIVERED.length * DAYS_BETWEEN_SCANS),
  });
};
