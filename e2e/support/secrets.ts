import assert from 'node:assert/strict';

import type { Phone } from './phone';

/**
 * Gives a way to check that `secret` has gone out so many times, in bodies sent to the paths of
 * `receiver`, and nowhere else: no other request, address, log, storage, analytics or crash report.
 */
export const watchSecret = async (phone: Phone, secret: RegExp, receiver: RegExp) => {
  const { page, context } = phone;
  const toReceiver: string[] = [];
  const elsewhere: string[] = [];
  const logged: Promise<unknown>[] = [];
  context.on('request', request => {
    const body = request.postData() ?? '';
    const isReceiver = receiver.test(new URL(request.url()).pathname);
    if (isReceiver) toReceiver.push(body);
    elsewhere.push(request.url(), ...Object.values(request.headers()), isReceiver ? '' : body);
  });
  page.on('framenavigated', frame => elsewhere.push(frame.url()));
  page.on('console', message => {
    logged.push(...message.args().map(value => value.jsonValue().catch(() => message.text())));
  });
  // What is stored and removed again counts too.
  const noteWrites = () => {
    const setItem = Reflect.get(Storage.prototype, 'setItem');
    Storage.prototype.setItem = function (key, value) {
      console.debug(key, value);
      setItem.call(this, key, value);
    };
  };

  await page.evaluate(noteWrites);

  return async (times: number) => {
    const calls = await phone.calls();
    assert.ok(
      calls.some(({ operation }) => operation === 'init'),
      'The oldest calls are gone',
    );
    const seen = [
      ...elsewhere,
      ...(await Promise.all(logged)),
      ...calls,
      ...phone.crashes,
      await context.storageState({ indexedDB: true }),
      await page.evaluate(() => history.state),
    ];
    const texts = seen.map(item => (typeof item === 'string' ? item : JSON.stringify(item)));
    assert.deepEqual(
      texts.filter(text => secret.test(text)),
      [],
    );
    assert.equal(toReceiver.filter(body => secret.test(body)).length, times);
  };
};
