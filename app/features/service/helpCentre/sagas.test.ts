import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { settings } from '#/core/config/settings';
import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { startApp } from '#/test/startApp';
import {
  showHelpCenter,
  showHelpCenterArticle,
  showHelpCenterSection,
  showNewTicket,
  showOpenOrNewTicket,
  showTicket,
  ZENDESK_SHOW_NEW_TICKET,
  ZENDESK_SHOW_TICKET,
} from './actions';
import { zendeskRoot } from './sagas';

jest.mock('#/platform/services/helpDeskScreens/screens.web');

const REDESIGN = 'zendesk-redesign-enabled';
const ARTICLE_REDESIGN = 'zendesk-article-redesign-enabled';

test.each([
  [[REDESIGN], showHelpCenterSection('7'), ['zendeskHelpCenter', { initSectionId: '7' }]],
  [[REDESIGN, ARTICLE_REDESIGN], showHelpCenterArticle('8'), ['zendeskHelpArticle', { id: '8' }]],
  [[REDESIGN], showHelpCenterArticle('8'), ['showSingleArticle', '8']],
  [[], showHelpCenter(), ['showHelpCenter', [], null]],
  [[], showHelpCenterSection('7'), ['showHelpCenter', ['7'], null]],
  [[], showNewTicket('9'), ['showNewTicket', { [settings.zendeskOrderNumberFieldId]: '9' }]],
  [[], showTicket('5'), ['showTicket', '5']],
])('with the flags %j, %j opens %j', (flags, wish, opened) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  navigate.mockClear();
  forgetCalls();
  const { dispatch } = startSagas(zendeskRoot);
  dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));
  dispatch(wish);
  const calls = recordedCalls('helpDesk').map(({ operation, details }) => [operation, ...details]);
  expect([...navigate.mock.calls, ...calls]).toEqual([opened]);
});

test.each([
  ['returning', ZENDESK_SHOW_TICKET, '503914'],
  ['plain', ZENDESK_SHOW_NEW_TICKET, '3921'],
] as const)('help with the %s order is %s, once', async (kind, type, id) => {
  const app = await startApp('jordan');
  const ask = showOpenOrNewTicket(seededOrderId(app.consumer, kind));
  await app.send(ask, ask);
  expect(app.actions.filter(seen => seen.type === type)).toEqual([{ type, id }]);
});
