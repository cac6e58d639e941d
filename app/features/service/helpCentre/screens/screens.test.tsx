import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import * as deviceInfo from '#/platform/device/deviceInfo.web';
import { tellViewDidAppear } from '#/platform/device/viewEvents.web';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EmbeddedPage } from '#/platform/pages/embeddedPage';
import { type RunningApp, startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { ZENDESK_SHOW_NEW_TICKET } from '../actions';
import { ZendeskHelpArticle } from './ZendeskHelpArticle';
import { ZendeskHelpCenter } from './ZendeskHelpCenter';

jest.mock('#/platform/services/helpDeskScreens/screens.web');

const SEARCH = 'GET help-desk/world/search';
const REQUESTS = 'GET help-desk/world/requests';
const RETURNS = '203372906';
const REFUND_TIME = 'When will I get my refund?';

const [setParams, setOptions] = [jest.fn(), jest.fn()];
const navigation = { setParams, setOptions } as unknown as ScreenProps['navigation'];

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

const show = (app: RunningApp, params?: Partial<ComponentProps<typeof ZendeskHelpCenter>>) =>
  app.show(<ZendeskHelpCenter navigation={navigation} {...params} />);

const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Search FAQ's"), text);

const press = async (app: RunningApp, text: string) => {
  fireEvent.press(screen.getByText(text));
  await app.settle();
};

describe('the articles', () => {
  it('opens on a section, and hands an article over whole', async () => {
    const app = await startApp('jordan');
    await show(app, { initSectionId: RETURNS });
    expect(screen.getByText('Returns and refunds')).toBeTruthy();
    await press(app, REFUND_TIME);
    expect(app.navigator.params()).toEqual({
      id: '218320402',
      title: REFUND_TIME,
      body: expect.stringContaining('ten working days'),
    });
    expect(eventsNamed('Clicked FAQ')).toHaveLength(1);
  });

  it('leaves a search for the section that a link opens', async () => {
    const app = await startApp('jordan');
    let follow = (_sectionId: string) => {};
    const Route = () => {
      const [sectionId, setSectionId] = useState<string>();
      follow = setSectionId;
      return <ZendeskHelpCenter navigation={navigation} initSectionId={sectionId} />;
    };
    await app.show(<Route />);
    type('spending limit');
    act(() => follow(RETURNS));
    await app.settle();
    expect(screen.getByText(REFUND_TIME)).toBeTruthy();
  });

  it('leaves an article to the support service without the article flag', async () => {
    const app = await startApp('jordan', { flags: { 'zendesk-article-redesign-enabled': false } });
    await show(app, { initSectionId: RETURNS });
    await press(app, REFUND_TIME);
    expect(recordedCalls('helpDesk')).toMatchObject([
      { operation: 'showSingleArticle', details: ['218320402'] },
    ]);
    expect(app.navigator.current()).not.toBe('zendeskHelpArticle');
  });

  it('searches once, after a pause, from five characters, and says nothing too early', async () => {
    const app = await startApp('jordan');
    await show(app, { initSectionId: RETURNS });
    type('card');
    await app.pass(500);
    expect(screen.queryByText(REFUND_TIME)).toBeNull();
    expect(screen.queryByText('Contact us')).toBeNull();

    type('zzzzz');
    await app.pass(499);
    type('zzzzzz');
    await app.pass(499);
    expect(screen.queryByText('Contact us')).toBeNull();
    expect(app.backEnd.callsOf(SEARCH)).toHaveLength(0);

    await app.pass(1);
    await app.settle();
    expect(screen.getByText('No results for "zzzzzz"')).toBeTruthy();
    expect(eventsNamed('Searched FAQs')).toEqual([{ keywords: 'zzzzzz' }]);
    await press(app, 'Contact us');
    expect(app.find(ZENDESK_SHOW_NEW_TICKET)).toBeDefined();
  });

  it('drops the late answer to an older search', async () => {
    const app = await startApp('jordan');
    await show(app);
    const answerLate = jest.fn();
    app.backEnd.answers[SEARCH] = () =>
      new Promise(resolve => answerLate.mockImplementation(resolve));
    type('older');
    await app.pass(500);
    app.backEnd.answers[SEARCH] = [{ id: 2, title: 'Newer', body: '' }];
    type('newer');
    await app.pass(500);
    await app.settle();
    answerLate([{ id: 1, title: 'Older', body: '' }]);
    await app.settle();
    expect(app.backEnd.callsOf(SEARCH)).toHaveLength(2);
    expect(screen.getByText('Newer')).toBeTruthy();
    expect(screen.queryByText('Older')).toBeNull();
  });

  it('asks again for what failed to load', async () => {
    const app = await startApp('jordan');
    app.backEnd.fail('GET help-desk/world/articles', '500');
    await show(app, { initSectionId: RETURNS });
    app.backEnd.mend();
    await press(app, 'Try again');
    expect(screen.getByText(REFUND_TIME)).toBeTruthy();

    app.backEnd.fail(SEARCH, '500');
    type('refund');
    await app.pass(500);
    await app.settle();
    expect(screen.queryByText('Contact us')).toBeNull();
    app.backEnd.mend();
    await press(app, 'Try again');
    expect(screen.getByText(REFUND_TIME)).toBeTruthy();
  });

  it('stands through a failure and an odd answer', async () => {
    const app = await startApp('jordan');
    app.backEnd.fail('GET help-desk/world/sections', '500');
    app.backEnd.answers['GET help-desk/world/articles'] = [null, { id: 1, title: { a: 1 } }];
    await show(app, { initSectionId: RETURNS });
    expect(screen.getByText('Choose a category')).toBeTruthy();
  });
});

describe('the messages', () => {
  it('are not for guests, whatever the params ask', async () => {
    const app = await startApp('jordan', { signedOut: true });
    await show(app, { initIndex: 1, initSectionId: RETURNS });
    expect(screen.queryByText('Messages')).toBeNull();
    expect(screen.getByText(REFUND_TIME)).toBeTruthy();
    expect(setParams).not.toHaveBeenCalled();
  });

  it('load with their tab, and one that was opened is no longer new', async () => {
    const app = await startApp('jordan');
    await show(app);
    expect(app.backEnd.callsOf(REQUESTS)).toHaveLength(0);
    await press(app, 'Messages');
    expect(screen.getAllByText('New')).toHaveLength(2);

    await press(app, 'Sam, Me');
    act(tellViewDidAppear);
    await app.settle();
    expect(screen.getAllByText('New')).toHaveLength(1);
  });

  it('name the year only when it is another', async () => {
    const app = await startApp('olivia');
    const year = new Date().getFullYear();
    const ticket = (id: string, inYear: number) => ({
      id,
      commentingAgents: [],
      updateAt: new Date(inYear, 2, 5).getTime() / 1000,
    });
    app.backEnd.answers[REQUESTS] = [ticket('1', year), ticket('2', year - 1)];
    await show(app, { initIndex: 1 });
    expect(screen.getByText('05 Mar')).toBeTruthy();
    expect(screen.getByText(`05 Mar ${year - 1}`)).toBeTruthy();
    expect(screen.getAllByText('Me')).toHaveLength(2);
    expect(setParams).toHaveBeenCalledWith({ initIndex: undefined });
  });

  it('are none in a debug build', async () => {
    const app = await startApp('jordan');
    jest.spyOn(deviceInfo, 'getBundleId').mockReturnValue('debug');
    await show(app, { initIndex: 1 });
    expect(screen.getByText('Start a conversation')).toBeTruthy();
    expect(app.backEnd.callsOf(REQUESTS)).toHaveLength(0);
  });

  it('are not told to be none after a failure, nor asked for again and again', async () => {
    const app = await startApp('jordan');
    app.backEnd.fail(REQUESTS, '500');
    await show(app, { initIndex: 1 });
    expect(screen.queryByText('Start a conversation')).toBeNull();
    expect(app.backEnd.callsOf(REQUESTS)).toHaveLength(1);
    app.backEnd.mend();
    await press(app, 'Try again');
    expect(screen.getByText('Sam, Me')).toBeTruthy();
  });
});

test('an article that never comes can be asked for again', async () => {
  const app = await startApp('jordan');
  app.backEnd.hold('GET help-desk/world/article');
  await app.show(<ZendeskHelpArticle navigation={navigation} id="218320402" />);
  await app.pass(16_000);
  app.backEnd.mend();
  await press(app, 'Try again');
  expect(screen.UNSAFE_getByType(EmbeddedPage)).toBeTruthy();
});

test.each([
  [{ id: '218320402' }, 1, REFUND_TIME, 'ten working days'],
  [{ id: '218320402', title: 'Given', body: '<p>Passed</p>' }, 0, 'Given', '<p>Passed</p>'],
])('the article %j is fetched %i times', async (params, fetches, title, text) => {
  const app = await startApp('jordan');
  await app.show(<ZendeskHelpArticle navigation={navigation} {...params} />);
  expect(app.backEnd.callsOf('GET help-desk/world/article')).toHaveLength(fetches);
  expect(setOptions).toHaveBeenLastCalledWith({ title });
  expect(screen.UNSAFE_getByType(EmbeddedPage).props.source.html).toContain(text);
});
