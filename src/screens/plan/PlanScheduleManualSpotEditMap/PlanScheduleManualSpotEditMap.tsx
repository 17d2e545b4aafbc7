import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { regionAround } from '@/components/map/MapArea';
import { ScheduleMapMarker } from '@/components/map/ScheduleMapMarker';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { AppMap, Marker } from '@/platform/AppMap';
import { PlaceMapPage } from '@/screens/plan/PlaceMapPage';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { setPlace } from '@/store/plan/scheduleForm/thunks';
import { createStyle, useTheme } from '@/theme/theme';
import type { Coordinates } from '@/utils/coordinates';

/** Shows the point of the editor's manual place, and lets a long press move it. */
export const PlanScheduleManualSpotEditMap = () => {
  const styles = useStyles();
  const { title, point, isEditing, onPressEdit, onLongPressMap, onPressConfirm, onPressCancel } = useInjection();
  return (
    <PlaceMapPage title={title} header={isEditing && <EditLatLngMapHeader onPressCancel={onPressCancel} />}>
      <AppMap showsUserLocation initialRegion={regionAround(point, 0.02)} onLongPress={onLongPressMap}>
        {isEditing ? <Marker coordinate={point} /> : <ScheduleMapMarker selected item={{ id: 1, title, ...point }} />}
      </AppMap>
      <View style={styles.foot}>
        <Button
          type="primary"
          text={Translator.t(isEditing ? 'plan.common.saveAtThisLocation' : 'plan.common.editCoordinates')}
          containerStyle={isEditing ? styles.save : styles.edit}
          onClick={isEditing ? onPressConfirm : onPressEdit}
        />
      </View>
    </PlaceMapPage>
  );
};

const EditLatLngMapHeader = ({ onPressCancel }: { onPressCancel: () => void }) => {
  const styles = useStyles();
  return (
    <RowColumn style={styles.header}>
      <Touchable hitSlop={10} style={styles.side} onPress={onPressCancel}>
        <Text type="Sys/Body3" color="GREY_800" numberOfLines={1}>
          {Translator.t('general.btn.cancel')}
        </Text>
      </Touchable>
      <Text role="heading" type="Sys/Headline3" color="GREY_900" numberOfLines={1} style={styles.title}>
        {Translator.t('plan.common.longPressToMove')}
      </Text>
      <View style={styles.side} />
    </RowColumn>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name, latLng } = useAppRoute<'plan/schedule/edit/manual-spot-map'>().params;
  const place = useField('place');
  const manual = place?.type === 'manual' ? place : undefined;
  const isEditing = useField('mapMode') === 'edit';
  const [moved, setMoved] = useState<Coordinates>();
  const point = moved ?? manual?.latLng ?? latLng;

  useEffect(() => () => void dispatch(actions.setMapMode('standard')), [dispatch]);

  return {
    title: name || Translator.t('plan.common.spotNameNotSet'),
    point,
    isEditing,
    onPressEdit() {
      logEvent('click_fix_coordinate');
      dispatch(actions.setMapMode('edit'));
    },
    onLongPressMap(at: Coordinates) {
      if (isEditing && manual) setMoved(at);
    },
    onPressConfirm() {
      if (!manual) return;
      logEvent('save_coordinate');
      dispatch(setPlace({ ...manual, latLng: point }));
      navigation.goBackIfHere();
    },
    onPressCancel() {
      logEvent('click_cancel');
      setMoved(undefined);
      dispatch(actions.setMapMode('standard'));
    },
  };
};

const useStyles = () => {
  const { color } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return createStyle({
    header: { height: 40 + top, paddingTop: top, paddingHorizontal: 16 },
    side: { width: 76 },
    title: { flex: 1, textAlign: 'center' },
    foot: { position: 'absolute', left: 16, right: 16, bottom: 24 + bottom, pointerEvents: 'box-none' },
    edit: { alignSelf: 'center', paddingHorizontal: 24, borderRadius: 20, backgroundColor: color.ORIENTAL_BLUE_500 },
    save: { minHeight: 48 },
  });
};
