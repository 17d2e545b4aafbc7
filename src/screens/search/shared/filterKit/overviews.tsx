import { View } from 'react-native';
import { ESearchOrderType } from '@/api/enums';
import { RadioButton } from '@/components/forms/RadioButton';
import { PushPinFillIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { FilterOrder } from '@/screens/search/shared/filterKit/flow';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';

/** A want-to-go list has one order only, and says so. */
export const PilvoOverview = () => {
  const styles = useStyles();
  return (
    <View style={styles.overview}>
      <Text type="Sys/Body3" color="GREY_900">
        {Translator.t('searchFilter.sortDate')}
      </Text>
      <RowColumn style={styles.hint}>
        <PushPinFillIcon style={styles.pin} />
        <Text type="Sys/Caption" color="GREY_800" style={styles.hintText}>
          {Translator.t('searchFilter.aboutFixSpot')}
        </Text>
      </RowColumn>
    </View>
  );
};

const orders = [
  { type: ESearchOrderType.New, title: 'mypilvo.visitedFilter.orderDate' },
  { type: ESearchOrderType.HighReviewRating, title: 'mypilvo.visitedFilter.orderRate' },
] as const;

export const VisitedOverview = ({ order }: { order: FilterOrder }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const selectedType = useAppSelector((state) => order.select(state).tempOrderType);
  return (
    <FilterPanel title={Translator.t('general.term.sortBy')}>
      {orders.map(({ type, title }) => (
        <RadioButton
          key={type}
          size={16}
          text={Translator.t(title)}
          checked={type === selectedType}
          style={styles.order}
          onClick={() => {
            logEvent('change_order_type', { type });
            dispatch(order.setOrderType(type));
          }}
        />
      ))}
    </FilterPanel>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    overview: { gap: 12, paddingHorizontal: 16 },
    hint: { gap: 8, padding: 12, borderRadius: radius.small, backgroundColor: color.GREY_100 },
    pin: { color: color.GREY_700 },
    hintText: { flex: 1 },
    order: { minHeight: 36 },
  });
};
