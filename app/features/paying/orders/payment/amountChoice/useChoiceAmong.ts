import { useState } from 'react';

import type { PaymentScheduleRecord } from '../../types';

/** What the consumer chose among these instalments. An open screen can be handed others: it then starts anew. */
export const useChoiceAmong = <Choice>(instalments: PaymentScheduleRecord[], initial: Choice) => {
  const among = instalments.map(({ id }) => id).join();
  const [last, setLast] = useState<{ among: string; choice: Choice }>();
  return [
    last?.among === among ? last.choice : initial,
    (choice: Choice) => setLast({ among, choice }),
  ] as const;
};
