import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  title?: string;
  onPressBack: () => void;
  onPressSave: () => void;
  /** There is nothing to save yet. */
  disabled?: boolean;
  /** It is being saved: a spinner stands before the button. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** For screens with something to write: leaving them and saving are two different things. */
export const CancelSaveHeader = ({ title, onPressBack, onPressSave, disabled, busy, style }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.side}>
        <Touchable hitSlop={10} onPress={onPressBack}>
          <Text framed type="Sys/Body3" color="GREY_700">
            {Translator.t('general.btn.cancel')}
          </Text>
        </Touchable>
      </View>
      <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900" numberOfLines={1} style={styles.title}>
        {title || ' '}
      </Text>
      <View style={[styles.side, styles.right]}>
        {busy && <Spinner size="small" />}
        <Touchable hitSlop={10} disabled={disabled} onPress={onPressSave}>
          <Text framed type="Sys/Headline3" color={disabled ? 'GREY_500' : 'CORAL_400'}>
            {Translator.t('general.btn.save')}
          </Text>
        </Touchable>
      </View>
    </View>
  );
};

const useStyles = () => {
  const { spaceSize } = useTheme();
  return createStyle({
    bar: { flexDirection: 'row', alignItems: 'center', minHeight: 40, paddingHorizontal: spaceSize.regular },
    side: { flex: 1, alignItems: 'flex-start' },
    right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spaceSize.small },
    title: { flexShrink: 1, marginHorizontal: spaceSize.small },
  });
};
