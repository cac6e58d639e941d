import type { WebViewMessage } from '#/platform/pages/webView.types';
import { isPortalOrigin } from '../checkoutLogin/origins';
import { isSameOrigin } from './isSameOrigin';

const isText = (payload: unknown): payload is string => typeof payload === 'string';
const isAnything = (_payload: unknown): _payload is unknown => true;

/**
 * All that a page may ask of the app, with what, and what it gets. Any page can ask, and any frame in it, at any time
 * and without a tap. `addresses` are the view's own word: that of the page on show, and that of who asks. For a live
 * card a page asks with a form: `useCardSites` has the rule for that.
 */
const RULES = {
  /** A log-in for the portal that a shop has in a frame. Whoever asks, only the portal can read it. */
  CHECKOUT_TOKEN_REQUEST: isPortalOrigin,
  /** Another address in the browser's header, within the page's own origin: its history can't leave that. */
  locationChange: (url: unknown, addresses: string[]): url is string =>
    addresses.every(address => isSameOrigin(url, address)),
  /** A place among the favourites, once after a press on the heart. */
  innerHTML: isText,
  /** The phone's own browser, mail or dialler. No other app, which could act by itself. */
  newTabLink: (url: unknown): url is string => isText(url) && /^(https?|mailto|tel):/i.test(url),
  /** As much of the content page's height. */
  scrollHeight: (height: unknown): height is number | string => Number(height) > 0,
  /** Partner offers over the page. */
  checkoutCompleted: isAnything,
  /** A new look at what a purchase changes, at most every five seconds. */
  onOrderComplete: isAnything,
  /** Nothing: they are counted. */
  onCheckoutLoaded: isAnything,
  onCheckoutError: isAnything,
  onSignUpStart: isAnything,
  onSignUpComplete: isAnything,
};

type Rules = typeof RULES;
type PayloadOf<Rule> = Rule extends ((
  payload: unknown,
  addresses: string[],
) => payload is infer Payload)
  ? Payload
  : never;
type Answers = { [Name in keyof Rules]?: (payload: PayloadOf<Rules[Name]>) => void };

const parse = (text: string): { type?: unknown; payload?: unknown } => {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
};

const isRequest = (type: unknown): type is keyof Rules =>
  isText(type) && Object.hasOwn(RULES, type);

/** The handler of what a view's pages post: requests that keep to their rule get their answer. */
export const answerPages =
  (answers: Answers, getShownUrl = () => '') =>
  ({ data, url }: WebViewMessage) => {
    const { type, payload } = parse(data);
    const shown = getShownUrl();
    if (!isRequest(type) || !RULES[type](payload, [shown, url ?? shown])) return;
    (answers[type] as ((payload: unknown) => void) | undefined)?.(payload);
  };
