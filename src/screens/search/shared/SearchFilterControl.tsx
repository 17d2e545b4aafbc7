import type { ReactNode } from 'react';
import type { ESearchOrderWithRandomType } from '@/api/enums';
import { ClockIcon } from '@/components/icons';
import { useClickLog } from '@/components/navigation/useClickLog';
import { RowColumn } from '@/components/RowColumn';
import { Translator } from '@/i18n/Translator';
import { ControlButton } from '@/screens/search/shared/ControlButton';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import { SortButton } from '@/screens/search/shared/SortButton';
import { SortTypeModal } from '@/screens/search/shared/SortTypeModal';
import { useSortChooser } from '@/screens/search/shared/useSortChooser';
import { createStyle, useTheme } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const CONTROL_HEIGHT = 41;

const orderEvents = { near: 'sort_by_near', popular: 'sort_by_popular', new: 'sort_by_new' };

type Props = {
  orderType: ESearchOrderWithRandomType;
  filterCount: number;
  isOpenNow: boolean;
  /** The order can't be changed while a search runs. */
  loading: boolean;
  /** These two apply the choice and search again; the bar waits for them. */
  onChangeOrder: (orderType: ESearchOrderWithRandomType) => Promise<unknown>;
  onChangeOpenNow: (isOpenNow: boolean) => Promise<unknown>;
  onPressFilter: () => void;
  /** For a list that moves the bar from one place to another: an open chooser and a running press outlast the move. */
  children?: (bar: ReactNode) => ReactNode;
};

/** The bar above a list of spots: its order, its filter, and whether only open spots are wanted. */
export const SearchFilterControl = (props: Props) => {
  const styles = useStyles();
  const { orderType, filterCount, isOpenNow } = props;
  const { showSortModal, onPressSort, onPressCloseSort, onPressOrder, onPressFilter, onPressOpenNow } =
    useInjection(props);
  const bar = (
    <RowColumn style={styles.bar}>
      <SortButton orderType={orderType} style={styles.button} onPress={onPressSort} />
      <FilterButton filterType="text" filterCount={filterCount} style={styles.button} onPress={onPressFilter} />
      <ControlButton
        role="switch"
        Icon={ClockIcon}
        text={Translator.t('search.text.openNow')}
        active={isOpenNow}
        selected={isOpenNow}
        style={styles.button}
        onPress={onPressOpenNow}
      />
    </RowColumn>
  );

  return (
    <>
      {props.children ? props.children(bar) : bar}
      <SortTypeModal
        visible={showSortModal}
        orderType={orderType}
        onPressOrder={onPressOrder}
        onPressClose={onPressCloseSort}
      />
    </>
  );
};

const useInjection = ({ orderType, isOpenNow, loading, onChangeOrder, onChangeOpenNow, onPressFilter }: Props) => {
  const logClick = useClickLog();
  const chooser = useSortChooser(onChangeOrder);
  const [oneAtATime] = useOneAtATime();

  return {
    showSortModal: chooser.isOpen,
    onPressSort() {
      logClick('sort_open');
      chooser.open();
    },
    onPressCloseSort() {
      logClick('sort_close');
      chooser.close();
    },
    onPressOrder(order: ESearchOrderWithRandomType) {
      if (loading) return;
      logClick(orderEvents[order]);
      if (order === orderType) chooser.close();
      else chooser.choose(order);
    },
    onPressFilter() {
      logClick('filter');
      onPressFilter();
    },
    onPressOpenNow: () =>
      oneAtATime(() => {
        logClick('opening', { action: isOpenNow ? 'off' : 'on' });
        return onChangeOpenNow(!isOpenNow);
      }),
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    bar: {
      height: CONTROL_HEIGHT,
      paddingHorizontal: 8,
      borderBottomWidth: 1,
      borderColor: color.GREY_200,
      backgroundColor: color.GREY_50,
    },
    button: { flexGrow: 1, flexShrink: 1 },
  });
};
