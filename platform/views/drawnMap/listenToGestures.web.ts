import type { Point } from './camera.web';
import type { Viewpoint } from './createViewpoint.web';

interface Options {
  /** The map's middle in its box. */
  middle: Point;
  canPan: boolean;
  canZoom: boolean;
}

/** Points that a pointer may move in a tap. */
const TAP_RANGE = 5;
const STEP_MILLISECONDS = 200;
const WHEEL_REST_MILLISECONDS = 150;
const WHEEL_POINTS_OF_A_LEVEL = 240;
/** A touch pad's pinch comes as a wheel with the control key, in much smaller steps. */
const PINCH_POINTS_OF_A_LEVEL = 60;

const MIDDLE = { x: 0, y: 0 };
const KEY_STEP = 80;
const PAN_KEYS: Partial<Record<string, Point>> = {
  ArrowLeft: { x: KEY_STEP, y: 0 },
  ArrowRight: { x: -KEY_STEP, y: 0 },
  ArrowUp: { x: 0, y: KEY_STEP },
  ArrowDown: { x: 0, y: -KEY_STEP },
};
const ZOOM_KEYS: Partial<Record<string, number>> = { '+': 1, '=': 1, '-': -1 };

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/** The point between the fingers, and how far apart they are. */
const gripOf = (pointers: Map<number, Point>) => {
  const [one, other = one] = pointers.values();
  return { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2, span: distance(one, other) };
};

/** Drag, pinch, wheel, double click, arrows, plus and minus. Gives the function that ends it. */
export const listenToGestures = (
  box: HTMLElement,
  viewpoint: Viewpoint,
  { middle, canPan, canZoom }: Options,
) => {
  const listeners = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => box.addEventListener(name, listener, { signal: listeners.signal, passive: false });
  const pointOf = ({ clientX, clientY }: MouseEvent) => {
    const { left, top } = box.getBoundingClientRect();
    return { x: clientX - left - middle.x, y: clientY - top - middle.y };
  };

  const pointers = new Map<number, Point>();
  let isDragging = false;
  let wheelRest: ReturnType<typeof setTimeout> | undefined;

  if (canPan) {
    on('pointerdown', event => {
      if (event.button === 0) pointers.set(event.pointerId, pointOf(event));
    });
    on('pointermove', event => {
      const last = pointers.get(event.pointerId);
      if (!last || (!isDragging && distance(last, pointOf(event)) < TAP_RANGE)) return;
      isDragging = true;
      // The marker on which a drag began then gets no click.
      box.setPointerCapture(event.pointerId);
      const before = gripOf(pointers);
      pointers.set(event.pointerId, pointOf(event));
      const after = gripOf(pointers);
      const isPinch = canZoom && before.span > 0 && after.span > 0;
      viewpoint.move(before, after, isPinch ? Math.log2(after.span / before.span) : 0);
    });
    const release = ({ pointerId }: PointerEvent) => {
      pointers.delete(pointerId);
      if (pointers.size > 0 || !isDragging) return;
      isDragging = false;
      viewpoint.settle();
    };
    for (const name of ['pointerup', 'pointercancel', 'pointerleave'] as const) on(name, release);
    on('dragstart', event => event.preventDefault());
  }

  if (canZoom) {
    on('wheel', event => {
      event.preventDefault();
      const level = event.ctrlKey ? PINCH_POINTS_OF_A_LEVEL : WHEEL_POINTS_OF_A_LEVEL;
      viewpoint.move(pointOf(event), pointOf(event), -event.deltaY / level);
      clearTimeout(wheelRest);
      wheelRest = setTimeout(viewpoint.settle, WHEEL_REST_MILLISECONDS);
    });
    on('dblclick', event => viewpoint.move(pointOf(event), pointOf(event), 1, STEP_MILLISECONDS));
  }

  on('keydown', event => {
    const to = canPan ? PAN_KEYS[event.key] : undefined;
    const levels = canZoom ? ZOOM_KEYS[event.key] : undefined;
    if ((!to && !levels) || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    viewpoint.move(MIDDLE, to ?? MIDDLE, levels, STEP_MILLISECONDS);
  });

  return () => {
    listeners.abort();
    clearTimeout(wheelRest);
  };
};
