import type { ComponentRef, Ref } from 'react';
import { findNodeHandle, type HostComponent } from 'react-native';

import { nativeModule } from '../nativeModule';
import { type HeightProps, nativeView, useNativeHeight } from '../nativeView';
import type { OfferAttributes, OffersViewProps } from './postCheckoutOffers.types';

interface OfferService {
  execute(
    viewName: string,
    attributes: OfferAttributes,
    placeholders: Record<string, number | null>,
    onLoad: () => void,
  ): void;
}

type NativeProps = OffersViewProps & HeightProps;

const NativeOffersView = nativeView<NativeProps>('PostCheckoutOffersView');

export type OffersViewHandle = ComponentRef<HostComponent<NativeProps>>;

/** The offer service's own view, which the shell registers. */
export const OffersView = (props: OffersViewProps & { ref?: Ref<OffersViewHandle> }) => {
  const sizing = useNativeHeight();
  return NativeOffersView ? <NativeOffersView {...props} {...sizing} /> : null;
};

/** Fills the views with offers. Where there are none, `onLoad` is never called. */
export const runOffersPlacement = (
  viewName: string,
  attributes: OfferAttributes,
  views: Record<string, OffersViewHandle | null>,
  onLoad: () => void,
): void => {
  const placeholders = Object.entries(views).map(([name, view]) => [name, findNodeHandle(view)]);
  nativeModule<OfferService>('RoktEventManager')?.execute(
    viewName,
    attributes,
    Object.fromEntries(placeholders),
    onLoad,
  );
};
