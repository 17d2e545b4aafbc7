import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BackButton } from '@/components/headers/BackButton';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';

type Props = {
  title?: string;
  backIcon?: 'back' | 'close';
  /** Disables the save button. */
  disabled?: boolean;
  /** A spinner stands before the save button. */
  busy?: boolean;
  saveText?: string;
  /** In place of going back and of logging it. */
  onPressBack?: () => void;
  onPressSave: () => void;
};

export const BackSaveHeader = ({ title, backIcon, disabled, busy, saveText, onPressBack, onPressSave }: Props) => {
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
        {busy && <Spinner size="small" style={styles.busy} />}
        <Touchable hitSlop={10} disabled={disabled} style={styles.save} onPress={save}>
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
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  // Takes no room: beside it a large "Save" would break in two.
  busy: { marginLeft: -28 },
  // Large texts wrap.
  save: { flexShrink: 1 },
  title: { flex: 1 },
});
