import { act, fireEvent, screen } from '@testing-library/react-native';

import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { drawScreen } from '#/test/showScreen';
import { InboxNotificationsContainer } from './screens/InboxNotificationsContainer';
import type { InboxMessage } from './types';

beforeAll(() => setLocale('en-US'));

const ago = (minutes: number) =>
  new Date(Date.now() - minutes * 60_000).toISOString().replace('Z', '');

const message = (fields: Partial<InboxMessage>): InboxMessage => ({
  id: 1,
  status: 'UNREAD',
  type: 'GENERAL_MARKETING',
  title: 'Spring is here',
  content: 'Have a look around.',
  createTime: ago(1),
  ...fields,
});

const open = (messages: InboxMessage[], unreadCount = 0) => {
  const store = startSagas();
  store.dispatch({ type: 'inbox/FETCH_INBOX_UNREAD_COUNT_SUCCESS', data: { count: unreadCount } });
  const view = drawScreen(store, <InboxNotificationsContainer />);
  const receive = (page: InboxMessage[]) =>
    act(() => {
      store.dispatch({
        type: 'inbox/FETCH_INBOX_MESSAGES_SUCCESS',
        data: { messages: page, offset: page.length },
        isLoadMore: false,
      });
    });
  receive(messages);
  const count = (type: string) => store.actions.filter(action => action.type === type).length;
  return { ...store, ...view, count, receive };
};

it('takes everything as read when it opens and when it closes', () => {
  const { count, unmount } = open([], 3);
  expect(count('inbox/RESET_INBOX_UNREAD_COUNT')).toBe(1);
  expect(count('inbox/READ_INBOX_MESSAGE')).toBe(0);
  unmount();
  expect(count('inbox/RESET_INBOX_UNREAD_COUNT')).toBe(2);
  expect(count('inbox/READ_INBOX_MESSAGE')).toBe(1);
});

it.each([
  [59, '59m'],
  [61, '1h'],
  [8 * 24 * 60, '1w'],
  [400 * 24 * 60, '1y'],
])('gives the age of a message of %i minutes as %s', (minutes, age) => {
  open([message({ createTime: ago(minutes) })]);
  expect(screen.getByText(age)).toBeOnTheScreen();
});

it('opens a message where it is pressed, or by its button when it has one', () => {
  const { actions } = open([
    message({ id: 1, title: 'Plain' }),
    message({ id: 2, title: 'With a button', cta: { text: 'See order' } }),
  ]);
  const read = () =>
    actions.filter(({ type }) => type === 'SET_INBOX_MESSAGE_READ_STATUS').map(({ id }) => id);
  forgetCalls();
  fireEvent.press(screen.getByText('With a button'));
  expect(read()).toEqual([]);
  fireEvent.press(screen.getByText('See order'));
  fireEvent.press(screen.getByText('Plain'));
  expect(read()).toEqual([2, 1]);
  expect(recordedCalls('productAnalytics')).toHaveLength(2);
});

it('shows no message that belongs elsewhere or to a feature that is off', () => {
  const hidden = [
    message({ id: 1, title: 'Affiliate', type: 'AFFILIATE_MARKETING' }),
    message({ id: 2, title: 'Price drop', messageTemplate: 'price_drop_notification' }),
  ];
  const { dispatch } = open(hidden);
  expect(screen.queryByText('Price drop')).toBeNull();
  act(() => {
    dispatch(setFlags({ 'show-price-drop-notification': { enabled: true } }));
  });
  expect(screen.getByText('Price drop')).toBeOnTheScreen();
  expect(screen.queryByText('Affiliate')).toBeNull();
});

it('asks for one further page in one scroll', () => {
  const page = Array.from({ length: 20 }, (_, id) => message({ id }));
  const { count } = open(page);
  const requests = () => count('inbox/FETCH_INBOX_MESSAGES');
  const list = screen.getByTestId('inboxList');
  fireEvent(list, 'endReached');
  expect(requests()).toBe(1);
  fireEvent(list, 'momentumScrollBegin');
  fireEvent(list, 'endReached');
  fireEvent(list, 'endReached');
  expect(requests()).toBe(2);
});
