import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { UploadIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { outsideAddress } from '@/platform/config';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

const guides: Record<string, string> = {
  ja: outsideAddress('FOLDER_GUIDE_JA'),
  ko: outsideAddress('FOLDER_GUIDE_KO'),
  'zh-Hans': outsideAddress('FOLDER_GUIDE_ZH_CN'),
  'zh-Hant': outsideAddress('FOLDER_GUIDE_ZH_TW'),
};

export const EmptyView = () => {
  const guide = useAppSelector(({ appParam }) => guides[appParam.locale] ?? outsideAddress('FOLDER_GUIDE_EN'));
  return (
    <View style={styles.column}>
      <Text type="Sys/Headline1" color="GREY_800" textAlign="center">
        {Translator.t('mypilvo.folders.empty.letsAddSpots')}
      </Text>
      <Touchable role="link" onPress={() => openUrl(guide)}>
        <Text type="Sys/Body3" color="GREY_700" textAlign="center" underline>
          {Translator.t('mypilvo.folders.empty.howToAdd')}
        </Text>
      </Touchable>
      <View aria-hidden style={styles.picture}>
        <Picture
          decorative
          source={require('@/assets/images/folder-gallery-empty.svg')}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.control}>
          <UploadIcon style={styles.icon} />
          <Text type="Sys/Headline2(1st)" color="GREY_900">
            {Translator.t('mypilvo.selectSpot.addToFolder')}
          </Text>
        </View>
      </View>
    </View>
  );
};

const styles = createStyle({
  column: { alignItems: 'center', gap: 8, marginTop: 24, paddingHorizontal: 16 },
  picture: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: 206,
    height: 298,
    marginTop: 12,
    paddingBottom: 22,
  },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: Color.CORAL_400,
    backgroundColor: Color.GREY_50,
  },
  icon: { color: Color.GREY_800 },
});
