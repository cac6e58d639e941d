import { settings } from '#/core/config/settings';
import { getPushToken } from '../services/pushMessaging.web';
import { showAlert } from '../system/alert.web';
import { button, element, presentSheet } from '../system/systemSheet.web';
import type { TillCharge, TillSetUp } from './till.types';

const TITLE = 'At the till';

const STYLES = `
.wallet .till :is(select, input) { flex: 2; width: 0; height: 40px; border: 0; background: none; font: inherit;
  font-weight: 600; color: inherit; text-align: right; }
.wallet aside.till { margin: 0 4px 14px; font-size: 13px; color: #575D69; }`;

const ask = async <Answer>(path: string, body?: object): Promise<Answer> => {
  const host = settings.serverHostsByRegion[settings.defaultRegion];
  const response = await fetch(
    new URL(`/till/${await getPushToken()}${path}`, host).href,
    body && {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    },
  );
  if (!response.ok) throw new Error(`The card network answered ${response.status}.`);
  return response.json();
};

const choice = (options: [value: string | number, text: string][]) =>
  element('select', ...options.map(([value, text]) => new Option(text, String(value))));

const row = (name: string, field: HTMLElement, note = '') => {
  field.setAttribute('aria-label', name);
  return element('label', element('span', name), field, note);
};

const askCashier = ({ stores, currency, declines, hasPurchase }: TillSetUp) =>
  presentSheet<TillCharge | 'refund'>(TITLE, end => {
    const store = choice(stores.map(({ id, name }) => [id, name]));
    const amount = Object.assign(element('input'), {
      type: 'number',
      min: '0.01',
      step: '0.01',
      required: true,
      value: '84.00',
    });
    const outcome = choice([
      ['', 'As the service decides'],
      ...Object.entries(declines).map(([reason, name]): [string, string] => [
        reason,
        `Decline: ${name}`,
      ]),
    ]);
    const fields = element(
      'section',
      row('Store', store),
      row('Amount', amount, currency),
      row('Outcome', outcome),
    );
    const note = element(
      'aside',
      'This stands for the store’s card reader. The phone hears of the outcome by a push message.',
    );
    fields.className = note.className = 'till';

    const charge = () => {
      if (amount.reportValidity())
        end({ storeId: store.value, amount: amount.value, reason: outcome.value });
    };
    return [
      element('style', STYLES),
      fields,
      note,
      button('Charge', charge),
      ...(hasPurchase ? [button('Refund the last purchase', () => end('refund'))] : []),
    ];
  });

/** Stands for the till of a store, once the phone has been held to its reader. */
export const presentTill = async () => {
  try {
    const wish = await askCashier(await ask(''));
    if (wish === 'refund') await ask('/refund', {});
    else if (wish !== 'cancelled') await ask('/charge', wish);
  } catch (error) {
    showAlert(TITLE, `The reader is out of order. ${error instanceof Error ? error.message : ''}`);
  }
};
