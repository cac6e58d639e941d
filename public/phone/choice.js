import { byId, onClick } from './dom.js';
import { closeApp, fitPhone, openApp, setAway } from './frame.js';

/** Read by platform/device/phoneChoice.web.ts. */
const KEY = 'webShell:phone';
/** Written by platform/device/phoneLocation.web.ts. */
const LOCATION_ANSWER_KEY = 'webShell:locationAnswer';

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

/** Deleting it would wait until no other tab has the app open, and the app would wait for that. */
const emptyDatabase = name => {
  const opening = indexedDB.open(name);
  opening.onsuccess = () => {
    const database = opening.result;
    for (const store of database.objectStoreNames) {
      database.transaction(store, 'readwrite').objectStore(store).clear();
    }
    database.close();
  };
};

const forgetEverything = async () => {
  localStorage.clear();
  sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) emptyDatabase(name);
};

const start = () => {
  const choice = {
    country: country.value,
    system: system.value,
    flagSet: flagSet.value,
    guest: guest.checked,
    small: small.checked,
    location: form.elements.location.value,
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
  for (const name of ['country', 'system', 'location', 'flagSet']) {
    if (stored[name]) form.elements[name].value = stored[name];
  }
  guest.checked = Boolean(stored.guest);
  small.checked = Boolean(stored.small);
  emptyWallet.checked = Boolean(stored.emptyWallet);
  samsungPay.checked = Boolean(stored.samsungPay);
  noContactless.checked = Boolean(stored.noContactless);
  start();
};

/** As a visit to the phone's settings: the app learns of it when it comes back. */
const changeLocation = location => {
  localStorage.removeItem(LOCATION_ANSWER_KEY);
  localStorage.setItem(KEY, JSON.stringify({ ...readStored(), location }));
  setAway(true);
  setAway(false);
};

form.addEventListener('change', ({ target }) =>
  target.name === 'location'
    ? changeLocation(target.value)
    : // What the app has stored would keep it in the old country.
      restart({ asNew: ['country', 'system'].includes(target.name) }),
);
onClick('restart', () => restart({ asNew: false }));
onClick('wipe', () => restart({ asNew: true }));
