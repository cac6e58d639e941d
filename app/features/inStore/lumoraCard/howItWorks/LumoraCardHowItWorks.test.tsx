/*
 * Renders the help page against a prepared app state and checks which sections, pictures and
 * numbered steps appear for a given card, country, membership and flag. The sections are folded at
 * first, so a test presses a title before it looks at what is inside. The last test follows the
 * links and buttons out of the page and checks the actions, the route and the analytics event.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import { startWithCard } from '#/test/inStore';
import { membershipIs } from '#/test/serviceCard';
import { eventsNamed } from '#/test/storeCards';
import { SET_LUMORA_CARD_PIN } from '../actions';
import { LumoraCardHowItWorks } from './LumoraCardHowItWorks';

/**
 * Key order matters: the table test joins the keys of the titles it finds in this order, so its
 * expected strings must list them the same way.
 */
const TITLES = {
  what: /^What is/,
  where: /^Where can I/,
  much: /^How much/,
  usage: /^How do I use/,
  pin: /^Do I need a PIN/,
  returns: /^How do I return/,
  disputes: /^How do I dispute/,
};

/**
 * Membership is sent before the page is shown, so the first render already has the right wording.
 * Flags given by a test override the two defaults.
 */
const open = async (name: string, status = 'inactive', flags = {}) => {
  const app = await startWithCard(name, {
    'membership-enabled': true,
    'enable-change-pin': true,
    ...flags,
  });
  await app.send(membershipIs(status));
  await app.show(<LumoraCardHowItWorks />);
  return app;
};

const unfold = (title: RegExp) => fireEvent.press(screen.getByText(title));

// The two numbers are the pictures in the "where" section and the steps in "usage". The third row
// turns the PIN flag off, so "pin" drops out although the card is added.
test.each([
  ['nocard-gb', 'inactive', {}, 'where much usage', 1, 3],
  ['till-gb', 'inactive', {}, 'what where much usage pin returns', 1, 3],
  ['till', 'inactive', { 'enable-change-pin': false }, 'where much usage returns', 3, 3],
  ['till', 'active', {}, 'where much usage pin returns disputes', 0, 2],
  ['till-au', 'active', {}, 'where much usage pin returns', 0, 2],
])('%s, membership %s, %j: %s', async (name, status, flags, sections, pictures, steps) => {
  await open(name, status, flags);
  const shown = Object.entries(TITLES).filter(([, title]) => screen.queryByText(title));
  expect(shown.map(([key]) => key).join(' ')).toBe(sections);
  expect(Boolean(screen.queryByText('Set up now'))).toBe(name.startsWith('nocard'));
  // Catches a missing translation or an unfilled placeholder, in folded sections too.
  expect(screen.queryAllByText(/\[missing|\{\{/, { includeHiddenElements: true })).toHaveLength(0);

  unfold(TITLES.where);
  expect(screen.queryAllByTestId(/^howItWorks/)).toHaveLength(pictures);
  unfold(TITLES.usage);
  expect(screen.getAllByText(/^\d\.$/)).toHaveLength(steps);
});

test.each([
  [false, /activate the Lumora Card/],
  [true, /select the card/],
])('straight to the wallet %s: the second step says %s', async (isOn, step) => {
  await open('till', 'inactive', { 'direct-to-wallet': isOn });
  unfold(TITLES.usage);
  expect(screen.getByText(step)).toBeTruthy();
});

test('the sections lead to the help article, the PIN and a return', async () => {
  const app = await open('till-gb');
  unfold(TITLES.much);
  fireEvent.press(screen.getByText('our help article.'));
  expect(app.find(ZENDESK_SHOW_HELP_CENTER)?.groupIds).toEqual(['360004130111']);

  unfold(TITLES.pin);
  fireEvent.press(screen.getByText(/^Set or update/i));
  expect(app.find(SET_LUMORA_CARD_PIN)).toBeDefined();

  unfold(TITLES.returns);
  fireEvent.press(screen.getByText('Return an order in-store now'));
  expect(app.navigator.current()).toBe('lumoraCardReturnOrderModal');
  expect(eventsNamed('Order - Returning in-store - V2')).toEqual([
    { context: 'lumoraCardHowItWorks' },
  ]);
});
