/*
 * Plays the marketing service in the browser. Calls are recorded, and push messages of the
 * marketing type are put through the app's handlers as the SDK would: a message is shown as an
 * alert, held while display is paused, or opened as a link. The handlers, the pause, the waiting
 * messages and the email are shared by the whole module.
 */
import { onWorldEvent, type WorldEvents } from '../device/world.web';
import { showAlert } from '../system/alert.web';
import { recordCall } from './calls.web';
import type { Marketing, MarketingConfig, MarketingMessage } from './marketing.types';

const service = 'marketing';
let currentEmail: string | null = null;

/** The service's messages come as push messages of this type. */
const MARKETING_PUSH = 'MARKETING_MESSAGE';

/** What the service shows by itself has its texts beside it. */
interface PlayedMessage extends MarketingMessage {
  title?: string;
  text?: string;
  button?: string;
}

let config: MarketingConfig | undefined;
let isPaused = false;
const waiting: PlayedMessage[] = [];

/**
 * Before `initialize` there is no handler, and the address is not opened.
 */
const open = (url: string, source: 'inApp' | 'push') =>
  config?.urlHandler(url, { source, action: { type: 'openUrl', data: url } });

const show = (message: PlayedMessage) => {
  // Held before the app's handler is asked, so the handler answers only when the message can
  // really be shown.
  if (isPaused) {
    waiting.push(message);
    return;
  }
  if (!config?.inAppHandler(message)) return;
  const { title = '', text, button, url } = message;
  // The button that opens the address is there only when the message has one; OK always is.
  showAlert(title, text, [
    ...(url ? [{ text: button, onPress: () => void open(url, 'inApp') }] : []),
    { text: 'OK', style: 'cancel' },
  ]);
};

const listen = () => {
  const onMessage = (kind: 'push' | 'openedPush', take: (message: PlayedMessage) => void) =>
    onWorldEvent(kind, ({ data }: WorldEvents['push']) => {
      // The payload is parsed only after the type matches, as other pushes may carry something
      // else.
      if (data.type === MARKETING_PUSH) take(JSON.parse(data.payload));
    });
  onMessage('push', show);
  onMessage('openedPush', message => {
    // A tapped push with an address goes straight to the link handler, even while display is
    // paused.
    if (message.url) open(message.url, 'push');
    else show(message);
  });
};

export const marketing: Marketing = {
  initialize: given => {
    recordCall(service, 'initialize');
    // Listens at the first call only. A second call just replaces the handlers; listening again
    // would show each message twice.
    if (!config) listen();
    config = given;
  },
  track: (name, dataFields) => recordCall(service, 'track', name, dataFields),
  updateUser: dataFields => recordCall(service, 'updateUser', dataFields),
  setEmail: email => {
    currentEmail = email;
    recordCall(service, 'setEmail', email);
  },
  updateEmail: email => {
    currentEmail = email;
    recordCall(service, 'updateEmail', email);
  },
  getEmail: async () => currentEmail,
  setAutoDisplayPaused: paused => {
    recordCall(service, 'setAutoDisplayPaused', paused);
    isPaused = paused;
    // The pause must already be lifted, or `show` would put each message back. `splice(0)` empties
    // the list first, so messages held again meanwhile wait for the next time.
    if (!paused) waiting.splice(0).forEach(show);
  },
};
