import { between, type Camera, carry, type Point } from './camera.web';

export interface Viewpoint {
  get: () => Camera;
  subscribe: (listener: () => void) => () => void;
  jump: (camera: Camera) => void;
  /** Takes what is at `from` to `to`, zooming by these levels. */
  move: (from: Point, to: Point, levels?: number, milliseconds?: number) => void;
  fly: (camera: Camera, milliseconds: number) => void;
  /** Ends a flight where it is. */
  stop: () => void;
  /** Tells that the map has come to rest. */
  settle: () => void;
  onSettle: (listener: () => void) => () => void;
}

const within = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

const listening = (listeners: Set<() => void>) => (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Where a map looks, kept outside React: gestures and flights change it at every frame. */
export const createViewpoint = (first: Camera, minZoom: number, maxZoom: number): Viewpoint => {
  const bounded = ({ x, y, zoom }: Camera) => ({
    x: within(x, 0, 1),
    y: within(y, 0, 1),
    zoom: within(zoom, minZoom, maxZoom),
  });
  const [onChange, onSettle] = [new Set<() => void>(), new Set<() => void>()];
  let camera = bounded(first);
  let frame = 0;

  const stop = () => cancelAnimationFrame(frame);
  const settle = () => onSettle.forEach(listener => listener());
  const jump = (next: Camera) => {
    stop();
    camera = bounded(next);
    onChange.forEach(listener => listener());
  };
  const fly = (target: Camera, milliseconds: number) => {
    const [from, to, start] = [camera, bounded(target), performance.now()];
    const step = () => {
      const share = Math.min((performance.now() - start) / milliseconds, 1);
      jump(share < 1 ? between(from, to, 1 - (1 - share) ** 2) : to);
      if (share < 1) frame = requestAnimationFrame(step);
      else settle();
    };
    stop();
    frame = requestAnimationFrame(step);
  };
  const move: Viewpoint['move'] = (from, to, levels = 0, milliseconds = 0) => {
    const next = carry(camera, from, to, within(camera.zoom + levels, minZoom, maxZoom));
    if (milliseconds) fly(next, milliseconds);
    else jump(next);
  };

  return {
    get: () => camera,
    subscribe: listening(onChange),
    onSettle: listening(onSettle),
    jump,
    move,
    fly,
    stop,
    settle,
  };
};
