import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { DirectMessageIcon, ShareAppIcon, TrashIcon, UploadIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = Record<'onClickAddFolder' | 'onClickDm' | 'onClickShare' | 'onClickRemove', () => void> & {
  isRemoving: boolean;
};

export const MypilvoSelectionFooter = ({ isRemoving, ...on }: Props) => (
  <View role="toolbar" style={[styles.bar, { paddingBottom: Math.max(36, useSafeAreaInsets().bottom) }]}>
    <Touchable style={[styles.button, styles.wide]} onPress={on.onClickAddFolder}>
      <UploadIcon style={styles.icon} />
      <Text color="GREY_900" numberOfLines={1} style={styles.label}>
        {Translator.t('mypilvo.selectSpot.addToFolder')}
      </Text>
    </Touchable>
    <Touchable label={Translator.t('a11y.sendByMessage')} style={styles.button} onPress={on.onClickDm}>
      <DirectMessageIcon style={styles.icon} />
    </Touchable>
    <Touchable label={Translator.t('general.btn.share')} style={styles.button} onPress={on.onClickShare}>
      <ShareAppIcon style={styles.icon} />
    </Touchable>
    <Touchable
      label={Translator.t('general.btn.delete')}
      disabled={isRemoving}
      hitSlop={8}
      style={styles.remove}
      onPress={on.onClickRemove}
    >
      {isRemoving ? <BusyIcon style={styles.trash} /> : <TrashIcon style={styles.trash} />}
    </Touchable>
  </View>
);

const styles = createStyle({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    backgroundColor: Color.CORAL_25,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 44,
    height: 36,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
    backgroundColor: Color.GREY_50,
  },
  wide: { width: 145, flexShrink: 1 },
  label: { fontSize: 13, fontWeight: 'bold', flexShrink: 1 },
  icon: { color: Color.GREY_800 },
  remove: { marginLeft: 'auto', height: 36, justifyContent: 'center' },
  trash: { width: 24, color: Color.GREY_800 },
});
