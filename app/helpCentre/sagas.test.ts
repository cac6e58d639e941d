/*
 * Checks what a help centre action opens under given feature flags. Each row holds the flags, the
 * action and the expected target, which is either a navigation inside the app, seen through a spy,
 * or a call to the help desk, read from the recorded calls.
 */
import { recordedCalls } from '../../platform/calls.web';
import { startSagas } from '../../test/sagaStore';
import { setFlags } from '../featureFlags/actions';
import { NavigationService } from '../navigation/NavigationService';
import { showHelpCenter, showHelpCenterArticle, showHelpCenterSection } from './actions';
import { zendeskRoot } from './sagas';

jest.mock('../../platform/alert');

const REDESIGN = 'zendesk-redesign-enabled';
const ARTICLE_REDESIGN = 'zendesk-article-redesign-enabled';

/**
 * The key of the wrapper, screen or call, decides which of the two assertions a row gets.
 */
const ownScreen = (...args: unknown[]) => ({ screen: args });
const serviceScreen = (operation: string, ...details: unknown[]) => ({
  call: { operation, details },
});

test.each([
  [[REDESIGN], showHelpCenterSection('7'), ownScreen('zendeskHelpCenter', { initSectionId: '7' })],
  [
    [REDESIGN, ARTICLE_REDESIGN],
    showHelpCenterArticle('8'),
    ownScreen('zendeskHelpArticle', { id: '8' }),
  ],
  [[REDESIGN], showHelpCenterArticle('8'), serviceScreen('showSingleArticle', '8')],
  [[], showHelpCenter(), serviceScreen('showHelpCenter', [], null)],
  [[], showHelpCenterSection('7'), serviceScreen('showHelpCenter', ['7'], null)],
])('with the flags %j, %j opens %j', (flags, wish, opened) => {
  // The spy may still be in place from an earlier row, so its calls are cleared; an old navigation
  // could otherwise satisfy the check.
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  navigate.mockClear();
  const { dispatch } = startSagas(zendeskRoot);
  // The flags have to be set before the wish is dispatched, because the saga reads them while it
  // handles the action.
  dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));
  dispatch(wish);
  // Only the last recorded call is compared, so those of earlier rows do not matter.
  if ('screen' in opened) expect(navigate).toHaveBeenCalledWith(...opened.screen);
  else expect(recordedCalls('helpDesk').at(-1)).toMatchObject(opened.call);
});
