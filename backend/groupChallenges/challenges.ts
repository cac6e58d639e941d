/**
 * Holds the group challenges of each country, built once at loading from one table of plans.
 * makeChallenge turns a plan's day offsets into moments counted from STARTED_AT and adds the
 * country's zone and a uuid; challengesIn hands out the results. The moments stay fixed while the
 * back-end runs, and hasEnded compares them with the clock at each call.
 */
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

interface Plan {
  title: string;
  frenchTitle: string;
  /** In days from the start of the back-end. */
  begins: number;
  /**
   * Negative for a challenge that was over before the start, such as "won" at -4.
   */
  ends: number;
  /** Purchases, and places in a team. */
  goal: number;
  reward: number;
  inviteBonus: number;
}

/** The first two can be joined by everybody. */
const PLANS = {
  foursome: {
    title: 'Four friends, four finds',
    frenchTitle: 'Quatre amis, quatre achats',
    begins: -4,
    ends: 24,
    goal: 4,
    reward: 250,
    inviteBonus: 25,
  },
  pair: {
    title: 'Weekend double',
    frenchTitle: 'Duo du week-end',
    begins: -1,
    ends: 2,
    goal: 2,
    reward: 80,
    inviteBonus: 10,
  },
  running: {
    title: 'High five',
    frenchTitle: 'Tope-là',
    begins: -8,
    ends: 6,
    goal: 5,
    reward: 300,
    inviteBonus: 30,
  },
  won: {
    title: 'The shopping squad',
    frenchTitle: "L'équipe shopping",
    begins: -9,
    ends: -4,
    goal: 4,
    reward: 100,
    inviteBonus: 20,
  },
  missed: {
    title: 'Eight is great',
    frenchTitle: 'Huit à la suite',
    begins: -16,
    ends: -2,
    goal: 8,
    reward: 400,
    inviteBonus: 40,
  },
  latePayment: {
    title: 'Three in a row',
    frenchTitle: 'Trois à la suite',
    begins: -13,
    ends: 3,
    goal: 3,
    reward: 150,
    inviteBonus: 15,
  },
} satisfies Record<string, Plan>;

export type ChallengeName = keyof typeof PLANS;

/** Where a country's days are counted. Elsewhere there are no challenges. */
const ZONES: Record<string, string> = {
  AU: 'Australia/Sydney',
  NZ: 'Pacific/Auckland',
  US: 'America/New_York',
  CA: 'America/Toronto',
  GB: 'Europe/London',
};

export interface Challenge extends Plan {
  uuid: string;
  name: ChallengeName;
  beginsAt: number;
  endsAt: number;
  zone: string;
}

/**
 * The flag set for group challenges reads this list too, so a country added to ZONES gets both the
 * challenges and their flag.
 */
export const COUNTRIES = Object.keys(ZONES);

const NAMES = Object.keys(PLANS) as ChallengeName[];
/**
 * Rounded up to a full hour: a start at 10:20 counts as 11:00, and a plan that begins at -1 opened
 * 24 hours before that.
 */
const STARTED_AT = Math.ceil(Date.now() / HOUR) * HOUR;

/**
 * Gives the same uuid after every restart. It rests on the plan's place in PLANS, so reordering
 * the plans changes their uuids.
 */
const uuidOf = (countryCode: string, index: number) => {
  // Two capital letters make the four digits this group of a uuid needs: "AU" has the codes 65 and
  // 85, hence 6585.
  const country = Array.from(countryCode, sign => sign.charCodeAt(0)).join('');
  // Adding 10 keeps the ending at two digits, 10 to 15 for the six plans.
  return `5b1f7c52-0d64-4b0e-${country}-2f6f1f0a7c${10 + index}`;
};

const makeChallenge = (countryCode: string, name: ChallengeName, index: number): Challenge => ({
  ...PLANS[name],
  uuid: uuidOf(countryCode, index),
  name,
  beginsAt: STARTED_AT + PLANS[name].begins * DAY,
  endsAt: STARTED_AT + PLANS[name].ends * DAY,
  zone: ZONES[countryCode],
});

const BY_COUNTRY = new Map(
  COUNTRIES.map(country => [
    country,
    NAMES.map((name, index) => makeChallenge(country, name, index)),
  ]),
);

/**
 * A country outside ZONES gets an empty list, not undefined.
 */
export const challengesIn = (countryCode: string) => BY_COUNTRY.get(countryCode) ?? [];

/**
 * The end is exclusive: at exactly endsAt the challenge is over.
 */
export const hasEnded = ({ endsAt }: Challenge) => endsAt <= Date.now();

export const goalOf = (name: ChallengeName) => PLANS[name].goal;
