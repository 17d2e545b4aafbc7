import { useEffect, useRef, useState } from 'react';
import { ESearchOrderWithRandomType } from '@/api/enums';
import { logEvent } from '@/platform/analytics';
import { findUser, showAllowLocation } from '@/platform/location';

/** The chooser of an order: whether it is open, and whether what was chosen there can be had. */
export function useSortChooser() {
  const [isOpen, setOpen] = useState(false);
  const visit = useRef(0);
  useEffect(() => () => void visit.current++, []);

  return {
    isOpen,
    open: () => setOpen(true),
    close() {
      visit.current++;
      setOpen(false);
    },
    /** Who closes the chooser meanwhile no longer waits for the position. */
    async isPossible(order: ESearchOrderWithRandomType) {
      if (order !== ESearchOrderWithRandomType.Near) return true;
      const own = visit.current;
      const position = await findUser();
      if (own !== visit.current) return false;
      if (position) return true;
      logEvent('gps_alert');
      showAllowLocation();
      return false;
    },
  };
}
