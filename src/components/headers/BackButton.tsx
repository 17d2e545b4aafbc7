import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeaderButton } from '@/components/headers/HeaderBar';
import { ArrowLeftBiggerIcon, CloseIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';

const looks = {
  back: { Icon: ArrowLeftBiggerIcon, name: 'general.btn.goBack' },
  close: { Icon: CloseIcon, name: 'general.btn.close' },
} as const;

type Props = {
  icon?: keyof typeof looks;
  /** In place of going back. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The arrow or the cross with which a header leaves its screen. */
export const BackButton = ({ icon = 'back', onPress, style }: Props) => {
  const navigation = useNavigation();
  const { Icon, name } = looks[icon];
  const leave = () => (onPress ? onPress() : navigation.goBack());
  return <HeaderButton Icon={Icon} label={Translator.t(name)} style={style} onPress={leave} />;
};
