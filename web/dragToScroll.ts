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

/** A mouse has no other way to swipe: it takes hold of what scrolls sideways, as a thumb does. */
export const listenToDrags = () => {
  window.addEventListener('pointerdown', ({ target, clientX, pointerType }) => {
    const pager = pointerType === 'mouse' ? findPager(target) : undefined;
    if (!pager) return;
    const start = pager.scrollLeft;
    const { scrollSnapType } = pager.style;
    let distance = 0;

    const move = (event: PointerEvent) => {
      distance = clientX - event.clientX;
      pager.style.scrollSnapType = 'none';
      pager.scrollLeft = start + distance;
      getSelection()?.removeAllRanges();
    };
    const release = () => {
      window.removeEventListener('pointermove', move);
      pager.style.scrollSnapType = scrollSnapType;
      if (Math.abs(distance) < CLICK_RANGE) return;
      // What the mouse was over isn't meant to be pressed.
      const swallow = (event: MouseEvent) => event.stopPropagation();
      window.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
    };
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', release, { once: true });
  });
};
