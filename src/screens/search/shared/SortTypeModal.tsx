import { View } from 'react-native';
import type { ESearchOrderWithRandomType } from '@/api/enums';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { orderLabels } from '@/screens/search/shared/SortButton';
import { createStyle, useTheme } from '@/theme/theme';

const orders: ESearchOrderWithRandomType[] = ['near', 'popular', 'new'];

type Props = {
  visible: boolean;
  orderType: ESearchOrderWithRandomType;
  onPressOrder: (orderType: ESearchOrderWithRandomType) => void;
  onPressClose: () => void;
};

export const SortTypeModal = ({ visible, orderType, onPressOrder, onPressClose }: Props) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={visible} place="top" onClose={onPressClose}>
      <View style={styles.panel}>
        <BasicHeader safeTop iconType="close" title={Translator.t('general.term.sortBy')} onPressBack={onPressClose} />
        <View role="radiogroup" style={styles.options}>
          {orders.map((order) => {
            const selected = order === orderType;
            return (
              <Touchable
                key={order}
                role="radio"
                selected={selected}
                style={[styles.option, selected && styles.selected]}
                onPress={() => onPressOrder(order)}
              >
                <Text type={selected ? 'Sys/Headline3' : 'Sys/Body3'} color={selected ? 'GREY_900' : 'GREY_700'}>
                  {Translator.t(orderLabels[order])}
                </Text>
              </Touchable>
            );
          })}
        </View>
      </View>
    </AnimatedModal>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    panel: { backgroundColor: color.GREY_50 },
    options: { flexDirection: 'row', gap: 8, padding: 16 },
    option: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: 36,
      borderRadius: 18,
      borderWidth: 1,
      borderColor: color.GREY_400,
    },
    selected: { borderColor: color.GREY_200, backgroundColor: color.GREY_200 },
  });
};
