import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join } from 'node:path';

import type { Phone } from './phone';
import type { Visitor } from './visit';

const FOLDER = join(__dirname, '..', 'screens');
/** A log-in costs as much as several rows, but a long visit would leave the other lanes idle. */
const ROWS_A_VISIT = 15;

/** A row of the table. Rows leave the back-end as they found it: others follow on the same one. */
export interface Screen extends Visitor {
  /** With the navigators on the way to it: `profile`, `launch/login`, `tabRoot/stores/storefronts`. */
  route: string;
  /** Plain data: functions don't reach the page. */
  params?: object;
  /** Leads to the route from the visitor's first screen, where params can't do it. */
  via?: (phone: Phone) => Promise<void>;
  /** Texts, labels or placeholders that must be on show; best those that come with the screen's data. */
  see: string | RegExp | (string | RegExp)[];
  /** The same, of what a sheet of the screen's own covers, so that it is kept from screen readers. */
  under?: string | RegExp | (string | RegExp)[];
}

export interface Row extends Screen {
  /** Unique; also the name of its picture. */
  name: string;
}

export const listFeatures = () => readdirSync(FOLDER).map(file => basename(file, '.ts'));

/** Each file in e2e/screens exports `screens`. */
export const readRows = (features = listFeatures()): Row[] =>
  features.flatMap(feature => {
    const { screens }: { screens: Screen[] } = createRequire(__filename)(join(FOLDER, feature));
    return screens.map((screen, index) => ({
      ...screen,
      name: `${feature}-${index + 1}-${basename(screen.route)}`,
    }));
  });

/** Lists of rows that one log-in serves, the longest first. */
export const groupIntoVisits = (rows: Row[]): Row[][] => {
  const visitsByVisitor = new Map<string, Row[][]>();
  for (const row of rows) {
    const visitor = JSON.stringify([
      row.consumer,
      row.phone,
      row.flags,
      row.failing?.source,
      row.hasWholeFeed,
    ]);
    const visits = visitsByVisitor.get(visitor) ?? [];
    const open = visits.find(visit => visit.length < ROWS_A_VISIT);
    if (open) open.push(row);
    else visitsByVisitor.set(visitor, [...visits, [row]]);
  }
  return [...visitsByVisitor.values()].flat().toSorted((a, b) => b.length - a.length);
};
