import { useState } from 'react';
import { ESearchOrderWithRandomType } from '@/api/enums';
import { logEvent } from '@/platform/analytics';
import { getCurrentPosition, showAllowLocation } from '@/platform/location';
import { SortButton } from '@/screens/search/shared/SortButton';
import { SortTypeModal } from '@/screens/search/shared/SortTypeModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/plan/searchSpot/slice';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The order, and the choice of another. That stays open until `reload` has ended. */
export const SortControl = ({ reload }: { reload: () => Promise<unknown> }) => {
  const dispatch = useAppDispatch();
  const { orderType, loading } = useAppSelector(({ plan }) => plan.searchSpot);
  const [isOpen, setOpen] = useState(false);
  const [oneAtATime] = useOneAtATime();

  async function sortBy(order: ESearchOrderWithRandomType) {
    if (order === ESearchOrderWithRandomType.Near && !(await getCurrentPosition())) {
      logEvent('gps_alert');
      return showAllowLocation();
    }
    dispatch(actions.setOrderType({ orderType: order }));
    await reload();
    setOpen(false);
  }

  return (
    <>
      <SortButton orderType={orderType} onPress={() => setOpen(true)} />
      <SortTypeModal
        visible={isOpen}
        orderType={orderType}
        onPressOrder={(order) => !loading && oneAtATime(() => sortBy(order))}
        onPressClose={() => setOpen(false)}
      />
    </>
  );
};
