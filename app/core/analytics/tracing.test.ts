import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { Attributes, putTraceLoginAttribute, SessionNames, startTrace, stopTrace } from './tracing';

const traces = () => recordedCalls('performance').map(({ details }) => details);

beforeEach(forgetCalls);

it('notes on the loading of the app how the consumer logged in first', () => {
  const { appLoading } = SessionNames.appStart;
  startTrace({ name: appLoading });
  putTraceLoginAttribute(Attributes.loginTypes.pincode);
  stopTrace(appLoading);
  putTraceLoginAttribute(Attributes.loginTypes.biometrics);
  stopTrace(appLoading);
  expect(traces()).toMatchObject([['appStart.appLoading', { attributes: { Login: 'Pincode' } }]]);
});

it('times flows of one name that run side by side, each with its own counts', () => {
  const first = startTrace({ name: 'flow', tags: { anonymous: true } });
  const second = startTrace({ name: 'flow' });
  first.incrementMetric('timeout_error', 1);
  first.incrementMetric('timeout_error', 1);
  first.stop();
  second.stop();
  stopTrace('flow');
  expect(traces()).toMatchObject([
    ['flow', { attributes: { anonymous: 'true' }, metrics: { timeout_error: 2 } }],
    ['flow', { attributes: {}, metrics: {} }],
  ]);
});
