import { useEffect, useRef, useState } from 'react';

import type { Courier } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { COURIER_LIST, type CourierOption } from '../constants';

const TYPING_PAUSE_MS = 500;

const toOption = ({ name, slug }: Courier): CourierOption => ({ label: name, value: slug });

/** The list of couriers, a detection and a pick by hand all choose: the last to come wins. */
export const useCouriers = () => {
  const [couriers, setCouriers] = useState<readonly CourierOption[]>([]);
  const [courier, setCourier] = useState(COURIER_LIST[0]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    void mobileApiProxyClient
      .getActiveCouriers()
      .then(({ data }) => data.payload.couriers.map(toOption))
      .catch(() => COURIER_LIST)
      .then(options => {
        setCouriers(options);
        if (options.length > 0) setCourier(options[0]);
      });
    return () => clearTimeout(timer.current);
  }, []);

  const detectCourierSoon = (trackingNumber: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      mobileApiProxyClient
        .detectCourier({ trackingNumber })
        .then(({ data }) => setCourier(toOption(data.payload.suggestedCourier)))
        // The chosen courier stays.
        .catch(() => {});
    }, TYPING_PAUSE_MS);
  };

  return { couriers, courier, setCourier, detectCourierSoon };
};
