import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { OrderScreenProps } from './types';

/** A step is missing while it can't be taken yet. */
type Steps = Record<NonNullable<OrderScreenProps['extraAction']>, (() => void) | undefined>;

/** Takes the step that the route asks for, once, as soon as it can be taken. */
export const useExtraAction = ({ navigation, extraAction }: OrderScreenProps, steps: Steps) => {
  // A link may name anything.
  const step = extraAction && Object.hasOwn(steps, extraAction) ? steps[extraAction] : undefined;
  const due = step && extraAction;
  const take = useEffectEvent(() => {
    step?.();
    navigation.setParams({ extraAction: undefined });
  });
  useEffect(() => {
    if (due) take();
  }, [due]);
};
