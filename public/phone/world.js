import { byId, fillSelect, onClick } from './dom.js';
import { setAway, tell } from './frame.js';

const NO_LINK = 'That is no link. It begins with https://, for example.';
const NO_MESSAGE = 'That is no message. It is JSON, as {"type": "…", "payload": {…}}.';

let offered = { links: {}, messages: {} };

const showLink = () => {
  byId('link').value = offered.links[byId('links').value];
  byId('linkHint').textContent = '';
};

const showMessage = () => {
  byId('message').value = JSON.stringify(offered.messages[byId('messages').value], null, 1).replace(
    /\n */g,
    ' ',
  );
  byId('messageHint').textContent = '';
};

/** The links and messages of one consumer. */
export const offer = consumer => {
  offered = consumer;
  for (const list of ['links', 'messages']) {
    fillSelect(
      byId(list),
      Object.keys(offered[list]).map(name => new Option(name)),
    );
  }
  showLink();
  showMessage();
};

const openLink = () => {
  const link = byId('link').value.trim();
  const isLink = URL.canParse(link);
  byId('linkHint').textContent = isLink ? '' : NO_LINK;
  if (!isLink) return;
  setAway(false);
  tell('link', link);
};

/** The push service carries texts only, so a payload travels as JSON within the JSON. */
const readMessage = () => {
  try {
    const message = JSON.parse(byId('message').value);
    if (typeof message.type !== 'string') return undefined;
    const asText = value => (typeof value === 'string' ? value : JSON.stringify(value));
    return Object.fromEntries(
      Object.entries(message).map(([name, value]) => [name, asText(value)]),
    );
  } catch {
    return undefined;
  }
};

const sendMessage = kind => {
  const data = readMessage();
  byId('messageHint').textContent = data ? '' : NO_MESSAGE;
  if (!data) return;
  if (kind === 'openedPush') setAway(false);
  tell(kind, { data });
};

byId('links').addEventListener('change', showLink);
byId('messages').addEventListener('change', showMessage);
byId('link').addEventListener('keydown', ({ key }) => key === 'Enter' && openLink());
onClick('openLink', openLink);
onClick('arrive', () => sendMessage('push'));
onClick('tap', () => sendMessage('openedPush'));
onClick('screenshot', () => tell('screenshot'));
