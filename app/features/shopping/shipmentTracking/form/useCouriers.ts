import { useEffect, useRef, useState } from 'react';

import type { Courier } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { COURIER_LIST, type CourierOption } from '../constants';

const TYPING_PAUSE_MS = 500;

const toOption = ({ name, slug }: Courier): CourierOption => ({ label: name, value: slug });

/** A detection and a pick by hand choose, and the last to come wins. Until then it is the first of the list. */
export const useCouriers = () => {
  const [couriers, setCouriers] = useState<readonly CourierOption[]>([]);
  const [chosen, setChosen] = useState<CourierOption>();
  const courier = chosen ?? couriers.at(0) ?? COURIER_LIST[0];
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Gives the courier of the number that was typed last. */
  const detect = useRef<() => Promise<CourierOption | undefined>>(undefined);
  const pick = useRef<CourierOption>(undefined);

  useEffect(() => {
    void mobileApiProxyClient
      .getActiveCouriers()
      .then(({ data }) => data.payload.couriers.map(toOption))
      .catch(() => COURIER_LIST)
      .then(setCouriers);
    return () => clearTimeout(timer.current);
  }, []);

  const detectCourier = async (trackingNumber: string) => {
    try {
      const { data } = await mobileApiProxyClient.detectCourier({ trackingNumber });
      const suggested = toOption(data.payload.suggestedCourier);
      setChosen(suggested);
      return suggested;
    } catch {
      // The chosen courier stays.
      return undefined;
    }
  };

  const detectCourierSoon = (trackingNumber: string) => {
    clearTimeout(timer.current);
    let detected: ReturnType<typeof detectCourier> | undefined;
    const detectOnce = () => (detected ??= detectCourier(trackingNumber));
    detect.current = detectOnce;
    timer.current = setTimeout(() => void detectOnce(), TYPING_PAUSE_MS);
  };

  const pickCourier = (picked: CourierOption) => {
    pick.current = picked;
    setChosen(picked);
  };

  /** "Done" may come before the detection. Who has picked a courier by hand sends the one on show. */
  const getCourierToSend = async () => {
    if (pick.current) return courier;
    const detected = await detect.current?.();
    // They may have picked one meanwhile.
    return pick.current ?? detected ?? courier;
  };

  return { couriers, courier, pickCourier, detectCourierSoon, getCourierToSend };
};
