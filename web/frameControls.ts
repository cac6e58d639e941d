import { setAppHidden } from '#/platform/device/appVisibility.web';
import { emitWorldEvent, type WorldEvents } from '#/platform/device/world.web';
import { recordedCalls, type RecordedCall } from '#/platform/measuring/calls.web';
import { pressBack } from './pressBack';

type Message = {
  [Kind in keyof WorldEvents]: { kind: Kind; detail: WorldEvents[Kind] };
}[keyof WorldEvents];

declare global {
  interface Window {
    /** What the app would have told outside services, for the page around the frame and for journeys. */
    recordedCalls?: (service?: string) => readonly RecordedCall[];
    /** Where the page around the frame asks for log-ins, links and messages. */
    backEnd?: string;
  }
}

/** Listens to the controls beside the phone frame. Only the app's own page may send them. */
export const listenToFrameControls = (backEnd: string) => {
  Object.assign(window, { recordedCalls, backEnd });
  window.addEventListener('message', ({ data, origin }: MessageEvent<Message | undefined>) => {
    if (origin !== window.location.origin || !data?.kind) return;
    if (data.kind === 'appState') setAppHidden(data.detail === 'background');
    else if (data.kind === 'back') pressBack();
    else emitWorldEvent(data.kind, data.detail as never);
  });
};
