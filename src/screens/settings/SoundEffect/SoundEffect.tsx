import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { YoutubeColorIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { outsideAddress } from '@/platform/config';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { SwitchRow } from '@/screens/settings/parts/SwitchRow';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openUrl } from '@/utils/openUrl';

export const SoundEffect = () => {
  const { enabled, onChangeEnabled, onPressChannel } = useInjection();
  return (
    <SettingsPage header={<BasicHeader title={Translator.t('settings.top.itemVoice')} />}>
      <View style={styles.choice}>
        <SwitchRow label={Translator.t('home.vessa.playVoice')} value={enabled} onChange={onChangeEnabled} />
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('home.vessa.mannerMode')}
        </Text>
      </View>
      <RowGroup>
        <View style={styles.performer}>
          <Text type="Sys/Caption-Emphasis" color="YELLOW_GREEN_700">
            {Translator.t('home.vessa.voiceWhenSwipe')}
          </Text>
          <Picture decorative source={require('@/assets/images/vessa.png')} style={styles.portrait} />
          <Text type="Sys/Title3" color="GREY_900">
            {Translator.t('home.vessa.vessa')}
          </Text>
          <BorderButton
            type="info"
            text="@vessa_voice"
            icon={<YoutubeColorIcon style={styles.videoMark} />}
            containerStyle={styles.channel}
            onClick={onPressChannel}
          />
          <Text type="Sys/Body3" color="GREY_900" textAlign="center">
            {Translator.t('home.vessa.overview')}
          </Text>
          <Text type="Sys/Caption" color="GREY_700" textAlign="center">
            {Translator.t('home.vessa.description')}
          </Text>
        </View>
      </RowGroup>
    </SettingsPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  return {
    enabled: useAppSelector(({ appParam }) => appParam.soundEffectEnabled),
    onChangeEnabled(enabled: boolean) {
      logEvent('change_vessa_se', { enabled });
      dispatch(actions.setSoundEffectEnable(enabled));
    },
    onPressChannel() {
      logEvent('open_vessa_ch');
      openUrl(outsideAddress('VESSA_CHANNEL'));
    },
  };
};

const styles = StyleSheet.create({
  choice: { gap: 8 },
  performer: { alignItems: 'center', gap: 14, paddingVertical: 24, paddingHorizontal: 16 },
  portrait: { width: 100, height: 100, borderRadius: 50 },
  channel: { gap: 6, minHeight: 32, borderRadius: 16 },
  videoMark: { width: 16, color: '#FF0000' },
});
