import { useEffect, useRef } from 'react';
import type { HostInstance, View } from 'react-native';

import { hideFromReaders } from '#/platform/device/screenReader';

/** The last one lies on top. */
const openSheets: HostInstance[] = [];

/** This replaces a view's own `aria-hidden`: what hides itself beside a sheet does so by a view inside. */
const hideCovered = (page: HostInstance['parentElement']) => {
  if (!page) return;
  const top = openSheets.findLast(sheet => sheet.parentElement === page);
  for (const view of page.children) {
    hideFromReaders(view as HostInstance, top !== undefined && view !== top);
  }
};

/** Of a sheet inside a screen: while it is open, screen readers and keys don't reach what the screen draws beside it. */
export const useCoverPage = (isOpen: boolean) => {
  const ref = useRef<View>(null);
  useEffect(() => {
    const sheet = ref.current;
    if (!sheet || !isOpen) return undefined;
    const page = sheet.parentElement;
    openSheets.push(sheet);
    hideCovered(page);
    return () => {
      openSheets.splice(openSheets.indexOf(sheet), 1);
      hideCovered(page);
    };
  }, [isOpen]);
  return ref;
};
