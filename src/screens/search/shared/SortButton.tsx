import type { StyleProp, ViewStyle } from 'react-native';
import type { ESearchOrderWithRandomType } from '@/api/enums';
import { SortIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { ControlButton } from '@/screens/search/shared/ControlButton';

export const orderLabels = {
  near: 'search.near.orderNear',
  popular: 'search.near.orderPopular',
  new: 'search.near.orderLatest',
} as const;

type Props = { orderType: ESearchOrderWithRandomType; onPress: () => void; style?: StyleProp<ViewStyle> };

export const SortButton = ({ orderType, ...props }: Props) => (
  <ControlButton Icon={SortIcon} text={Translator.t(orderLabels[orderType])} {...props} />
);
