import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BackButton } from '@/components/headers/BackButton';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';

type Props = {
  title?: string;
  backIcon?: 'back' | 'close';
  /** Disables the save button. */
  disabled?: boolean;
  saveText?: string;
  /** In place of going back and of logging it. */
  onPressBack?: () => void;
  onPressSave: () => void;
};

export const BackSaveHeader = ({ title, backIcon, disabled, saveText, onPressBack, onPressSave }: Props) => {
  const navigation = useNavigation();
  const { name } = useRoute();

  const back = () => {
    if (onPressBack) return onPressBack();
    logEvent('click_close', { name });
    navigation.goBack();
  };
  const save = () => {
    logEvent('click_save', { name });
    onPressSave();
  };

  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <BackButton icon={backIcon} onPress={back} />
      </View>
      <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900" textAlign="center" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>
        <Touchable hitSlop={10} disabled={disabled} onPress={save}>
          <Text framed type="Sys/Headline2(1st)" color={disabled ? 'GREY_500' : 'CORAL_400'}>
            {saveText ?? Translator.t('general.btn.save')}
          </Text>
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
  side: { alignItems: 'flex-start', width: 70 },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
});
