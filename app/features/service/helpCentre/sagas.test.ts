import { settings } from '#/core/config/settings';
import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import {
  showHelpCenter,
  showHelpCenterArticle,
  showHelpCenterSection,
  showNewTicket,
  showTicket,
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
