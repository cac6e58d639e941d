const findPager = (target: EventTarget | null): HTMLElement | undefined => {
  for (let node = target as Element | null; node; node = node.parentElement) {
    if (
      node instanceof HTMLElement &&
      node.scrollWidth > node.clientWidth &&
      ['auto', 'scroll'].includes(getComputedStyle(node).overflowX)
    ) {
      return node;
    }
  }
  return undefined;
};

/** Points that the mouse may move in a click. */
const CLICK_RANGE = 5;

/** What the mouse was over isn't meant to be pressed. */
const swallowClick = () => {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
};

const scrollAlong = (pager: HTMLElement, startX: number) => {
  const start = pager.scrollLeft;
  const { scrollSnapType } = pager.style;
  const move = ({ clientX }: PointerEvent) => {
    pager.style.scrollSnapType = 'none';
    pager.scrollLeft = start + startX - clientX;
  };
  window.addEventListener('pointermove', move);
  return () => {
    window.removeEventListener('pointermove', move);
    pager.style.scrollSnapType = scrollSnapType;
  };
};

/** A mouse has no other way to swipe: it takes hold of what scrolls sideways, and presses nothing by a drag, as a thumb. */
export const listenToDrags = () => {
  window.addEventListener('pointerdown', ({ target, clientX, clientY, pointerType }) => {
    if (pointerType !== 'mouse') return;
    const pager = findPager(target);
    const letGo = pager && scrollAlong(pager, clientX);
    const release = (event: PointerEvent) => {
      letGo?.();
      const distance = Math.hypot(event.clientX - clientX, event.clientY - clientY);
      if (distance >= CLICK_RANGE) swallowClick();
    };
    window.addEventListener('pointerup', release, { once: true });
  });
};
