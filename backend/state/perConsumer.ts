import type { Consumer } from './consumers';

/** Keeps one value for each consumer, made when it is first asked for. */
export const perConsumer = <Value extends object>(seed: (consumer: Consumer) => Value) => {
  const held = new WeakMap<Consumer, Value>();
  return (consumer: Consumer) => {
    const value = held.get(consumer) ?? seed(consumer);
    held.set(consumer, value);
    return value;
  };
};
