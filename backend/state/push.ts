import type { Consumer } from './consumers';

/** The push service carries texts only. */
export type PushData = { type: string; payload?: string };

interface Phone {
  /** Who signed in on it last. */
  consumer?: Consumer;
  deliver?: (data: PushData) => void;
  /** What came while it was out of reach. */
  waiting: PushData[];
}

const phones = new Map<string, Phone>();

const phoneOf = (pushToken: string) => {
  const phone = phones.get(pushToken) ?? { waiting: [] };
  phones.set(pushToken, phone);
  return phone;
};

export const consumerOfPhone = (pushToken: string) => phones.get(pushToken)?.consumer;

/** Without a consumer, the phone is nobody's. */
export const assignPhone = (pushToken: string, consumer?: Consumer) => {
  const phone = phoneOf(pushToken);
  if (phone.consumer !== consumer) Object.assign(phone, { consumer, waiting: [] });
};

/** Gives the function that disconnects. */
export const connectPhone = (pushToken: string, deliver: (data: PushData) => void) => {
  const phone = phoneOf(pushToken);
  phone.deliver = deliver;
  phone.waiting.splice(0).forEach(data => deliver(data));
  return () => {
    if (phone.deliver === deliver) phone.deliver = undefined;
  };
};

/** To every phone on which the consumer is signed in. */
export const sendPush = (consumer: Consumer, type: string, payload?: object) => {
  for (const phone of phones.values()) {
    if (phone.consumer !== consumer) continue;
    const data = { type, ...(payload && { payload: JSON.stringify(payload) }) };
    if (phone.deliver) phone.deliver(data);
    else phone.waiting.push(data);
  }
};
