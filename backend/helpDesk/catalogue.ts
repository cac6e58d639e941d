/** The United Kingdom has a help site of its own, with other ids. */
export type Site = 'world' | 'uk';

type Ids = Record<Site, number>;

const ids = (world: number, uk = world): Ids => ({ world, uk });

export const SECTIONS = {
  start: ids(203_370_011, 360_004_110_011),
  payments: ids(203_371_522, 360_004_112_022),
  orders: ids(115_000_485_786, 360_004_130_111),
  returns: ids(203_372_906, 360_004_114_152),
  identity: ids(203_376_083, 360_004_125_132),
  account: ids(203_378_044, 360_004_128_044),
};

export type SectionName = keyof typeof SECTIONS;

export const ARTICLES = {
  howItWorks: ['start', ids(218_320_101, 360_026_390_101)],
  inStore: ['start', ids(218_320_102, 360_026_390_102)],
  singleUseCard: ['start', ids(4_407_266_467_993)],
  membershipCard: ['start', ids(8_262_431_060_249)],
  payEarly: ['payments', ids(218_320_201, 360_026_390_201)],
  missedPayment: ['payments', ids(218_320_202, 360_026_390_202)],
  changeCard: ['payments', ids(218_320_203, 360_026_390_203)],
  movePayment: ['orders', ids(218_320_301, 360_026_390_301)],
  notDelivered: ['orders', ids(218_320_302, 360_026_390_302)],
  makeReturn: ['returns', ids(218_320_401, 360_026_390_401)],
  refundTime: ['returns', ids(218_320_402, 360_026_390_402)],
  whyVerify: ['identity', ids(218_320_501, 360_026_390_501)],
  checkFailed: ['identity', ids(218_320_502, 360_026_390_502)],
  limit: ['account', ids(218_320_803, 360_026_392_832)],
  changeDetails: ['account', ids(218_320_602, 360_026_390_602)],
} satisfies Record<string, [SectionName, Ids]>;

/** A title, then paragraphs; a list among them is a row of steps. "{brand}" and "{parts}" are filled in. */
type ArticleText = [title: string, ...blocks: (string | string[])[]];

export interface HelpTexts {
  sections: Record<SectionName, string>;
  articles: Record<keyof typeof ARTICLES, ArticleText>;
  statuses: Record<'new' | 'open' | 'pending' | 'solved', string>;
  /** What consumers wrote, and what they were answered. */
  conversations: Record<'refund' | 'mobile' | 'return', [question: string, answer: string]>;
  thanks: string;
}
