import type { ESearchOrderWithRandomType } from '@/api/enums';
import { SortButton } from '@/screens/search/shared/SortButton';
import { SortTypeModal } from '@/screens/search/shared/SortTypeModal';
import { useSortChooser } from '@/screens/search/shared/useSortChooser';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/plan/searchSpot/slice';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The order, and the choice of another. That stays open until `reload` has ended. */
export const SortControl = ({ reload }: { reload: () => Promise<unknown> }) => {
  const dispatch = useAppDispatch();
  const { orderType, loading } = useAppSelector(({ plan }) => plan.searchSpot);
  const chooser = useSortChooser();
  const [oneAtATime] = useOneAtATime();

  async function sortBy(order: ESearchOrderWithRandomType) {
    if (!(await chooser.isPossible(order))) return;
    dispatch(actions.setOrderType({ orderType: order }));
    await reload();
    chooser.close();
  }

  return (
    <>
      <SortButton orderType={orderType} onPress={chooser.open} />
      <SortTypeModal
        visible={chooser.isOpen}
        orderType={orderType}
        onPressOrder={(order) => !loading && oneAtATime(() => sortBy(order))}
        onPressClose={chooser.close}
      />
    </>
  );
};
