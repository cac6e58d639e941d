/** What the world does to a phone, as the controls beside the phone frame send it. */
export interface WorldEvents {
  /** A message arrives. */
  push: { data: Record<string, string> };
  /** Its notice is tapped. */
  openedPush: { data: Record<string, string> };
  link: string;
  appState: 'active' | 'background';
  /** An iPhone tells its apps. */
  screenshot: undefined;
  /** Android's button. */
  back: undefined;
}

type Listener<Kind extends keyof WorldEvents> = (detail: WorldEvents[Kind]) => void;

const listeners = new Set<{ kind: keyof WorldEvents; listener: Listener<never> }>();

export const onWorldEvent = <Kind extends keyof WorldEvents>(
  kind: Kind,
  listener: Listener<Kind>,
) => {
  const entry = { kind, listener: listener as Listener<never> };
  listeners.add(entry);
  return () => {
    listeners.delete(entry);
  };
};

export const emitWorldEvent = <Kind extends keyof WorldEvents>(
  kind: Kind,
  detail: WorldEvents[Kind],
) => {
  for (const entry of listeners) {
    if (entry.kind === kind) (entry.listener as Listener<Kind>)(detail);
  }
};
