import { SortButton } from '@/screens/search/shared/SortButton';
import { SortTypeModal } from '@/screens/search/shared/SortTypeModal';
import { useSortChooser } from '@/screens/search/shared/useSortChooser';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/plan/searchSpot/slice';

/** The order, and the choice of another. That stays open until `reload` has ended. */
export const SortControl = ({ reload }: { reload: () => Promise<unknown> }) => {
  const dispatch = useAppDispatch();
  const { orderType, loading } = useAppSelector(({ plan }) => plan.searchSpot);
  const chooser = useSortChooser((order) => {
    dispatch(actions.setOrderType({ orderType: order }));
    return reload();
  });

  return (
    <>
      <SortButton orderType={orderType} onPress={chooser.open} />
      <SortTypeModal
        visible={chooser.isOpen}
        orderType={orderType}
        onPressOrder={(order) => !loading && chooser.choose(order)}
        onPressClose={chooser.close}
      />
    </>
  );
};
