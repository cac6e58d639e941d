import { byId, onClick } from './dom.js';
import { closeApp, fitPhone, openApp } from './frame.js';

/** Read by platform/phoneChoice.web.ts. */
const KEY = 'webShell:phone';

const form = byId('choice');
const { country, system, flagSet, guest, small, emptyWallet, samsungPay, noContactless } = form.elements;

export const getCountry = () => country.value;

const readStored = () => {
  try {
    return JSON.parse(localStorage.getItem(KEY)) ?? {};
  } catch {
    return {};
  }
};

const forgetEverything = async () => {
  localStorage.clear();
  sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
};

const start = () => {
  const choice = {
    country: country.value,
    system: system.value,
    flagSet: flagSet.value,
    guest: guest.checked,
    small: small.checked,
    emptyWallet: emptyWallet.checked,
    samsungPay: samsungPay.checked,
    noContactless: noContactless.checked,
  };
  localStorage.setItem(KEY, JSON.stringify(choice));
  byId('phone').className = `${choice.system} ${choice.small ? 'small' : ''}`;
  fitPhone();
  openApp();
};

const restart = async ({ asNew }) => {
  await closeApp();
  if (asNew) await forgetEverything();
  start();
};

export const startChosenPhone = () => {
  const stored = readStored();
  for (const name of ['country', 'system', 'flagSet']) {
    if (stored[name]) form.elements[name].value = stored[name];
  }
  guest.checked = Boolean(stored.guest);
  small.checked = Boolean(stored.small);
  emptyWallet.checked = Boolean(stored.emptyWallet);
  samsungPay.checked = Boolean(stored.samsungPay);
  noContactless.checked = Boolean(stored.noContactless);
  start();
};

// What the app has stored would keep it in the old country.
form.addEventListener('change', ({ target }) =>
  restart({ asNew: ['country', 'system'].includes(target.name) }),
);
onClick('restart', () => restart({ asNew: false }));
onClick('wipe', () => restart({ asNew: true }));
