import { useEffect, useState } from 'react';
import { ESearchOrderWithRandomType } from '@/api/enums';
import { logEvent } from '@/platform/analytics';
import { findUser, showAllowLocation } from '@/platform/location';
import { beginRequest, voidRequests } from '@/store/requests';

const CHOICE = 'sortChooser';

/**
 * The chooser of an order. While the position is looked for, another press there takes its place, and closing the chooser
 * ends it. `apply` searches in the chosen order; the chooser stays open until that has ended.
 */
export function useSortChooser(apply: (order: ESearchOrderWithRandomType) => Promise<unknown>) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => () => voidRequests(CHOICE), []);

  const close = () => {
    voidRequests(CHOICE);
    setOpen(false);
  };

  return {
    isOpen,
    open: () => setOpen(true),
    close,
    async choose(order: ESearchOrderWithRandomType) {
      const isNewest = beginRequest(CHOICE);
      const isPossible = order !== ESearchOrderWithRandomType.Near || (await findUser(isNewest));
      if (!isNewest()) return;
      if (isPossible) {
        await apply(order);
        if (isNewest()) close();
      } else {
        logEvent('gps_alert');
        showAllowLocation();
      }
    },
  };
}
