/**
 * What the world does to a phone, as the controls beside the phone frame send it:
 * "push" (a message arrives), "openedPush" (its notice is tapped), "link" (a link is opened).
 */
export interface WorldEvents {
  push: { data: Record<string, string> };
  openedPush: { data: Record<string, string> };
  link: string;
}

type Listener<Kind extends keyof WorldEvents> = (detail: WorldEvents[Kind]) => void;

const listeners: { [Kind in keyof WorldEvents]: Set<Listener<Kind>> } = {
  push: new Set(),
  openedPush: new Set(),
  link: new Set(),
};

export const onWorldEvent = <Kind extends keyof WorldEvents>(
  kind: Kind,
  listener: Listener<Kind>,
) => {
  const set: Set<Listener<Kind>> = listeners[kind];
  set.add(listener);
  return () => {
    set.delete(listener);
  };
};

export const emitWorldEvent = <Kind extends keyof WorldEvents>(
  kind: Kind,
  detail: WorldEvents[Kind],
) => {
  const set: Set<Listener<Kind>> = listeners[kind];
  set.forEach(listener => listener(detail));
};
