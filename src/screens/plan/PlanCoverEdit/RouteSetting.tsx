import { useState } from 'react';
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Switch } from '@/components/forms/Switch';
import { ArrowRightIcon, RouteIcon } from '@/components/icons';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { SettingGroup, SettingRow } from '@/screens/plan/PlanCoverEdit/SettingRow';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Whether the way to the next item is offered: a setting of this device, for all plans. */
export const RouteSetting = () => {
  const dispatch = useAppDispatch();
  const isDisplayed = useAppSelector(({ appParam }) => appParam.isDisplayPlanRoute);
  const [isExplaining, setExplaining] = useState(false);

  function change(value: boolean) {
    logEvent('plan_route_conf', { value });
    dispatch(actions.setIsDisplayPlanRoute(value));
  }
  function explain() {
    logEvent('how_is_route');
    setExplaining(true);
  }

  return (
    <View style={styles.setting}>
      <SettingGroup>
        <SettingRow Icon={RouteIcon} label="plan.displayRoute.label">
          <Switch label={Translator.t('plan.displayRoute.label')} value={isDisplayed} onChange={change} />
        </SettingRow>
      </SettingGroup>
      <Touchable hitSlop={8} style={styles.link} onPress={explain}>
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('plan.displayRoute.whatIsThis')}
        </Text>
        <ArrowRightIcon style={styles.arrow} />
      </Touchable>
      <PlanDisplayRouteModal visible={isExplaining} onClose={() => setExplaining(false)} />
    </View>
  );
};

const PlanDisplayRouteModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible} swipe="down" style={styles.dialog} onClose={onClose}>
    <Text role="heading" type="Sys/Headline1" color="GREY_900" textAlign="center" style={styles.heading}>
      {Translator.t('plan.displayRoute.whatIsThis')}
    </Text>
    <Text type="Sys/Body3" color="GREY_900" textAlign="center">
      {Translator.t('plan.displayRoute.description')}
    </Text>
    <Text type="Sys/Caption" color="GREY_700" textAlign="center">
      {Translator.t('plan.displayRoute.warning')}
    </Text>
    <Picture decorative source={require('@/assets/images/sched-route-btn-setting.svg')} style={styles.picture} />
    <BorderButton type="info" bold text="OK" onClick={onClose} />
  </Dialog>
);

const styles = createStyle({
  setting: { gap: 8, marginTop: 8 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 2, marginRight: 16 },
  arrow: { width: 12, height: 12, color: Color.GREY_700 },
  dialog: { gap: 12, padding: 16 },
  heading: { marginTop: 8 },
  picture: { width: '100%', aspectRatio: 269 / 104 },
});
