/*
 * Edits a manual place directly in the store's schedule form. The two text fields send their
 * changes through one function that replaces the whole place, while the point is changed on
 * another page, opened by tapping the small map. The new point comes back through the `place`
 * prop, and an effect then moves the camera to it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextBox } from '@/components/forms/TextBox';
import { regionAround } from '@/components/map/MapArea';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { AppMap, Marker } from '@/platform/AppMap';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { useAppDispatch } from '@/store/hooks';
import type { ManualPlace } from '@/store/plan/scheduleForm/records';
import { setPlace } from '@/store/plan/scheduleForm/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** A place that the app doesn't know: its name and address are typed here, its point is moved on a map of its own. */
export const ManualSpotCard = ({ place }: { place: ManualPlace }) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name, address, latLng } = place;
  // `fields` is laid over the place of this render, so typing a name keeps the address and passes
  // on the same `latLng` object.
  const change = (fields: Partial<ManualPlace>) => dispatch(setPlace({ ...place, ...fields }));

  const map = useRef<AppMapHandle>(null);
  const [isMapReady, setMapReady] = useState(false);
  // The region given to the map is just its initial one, so a point changed later needs the camera
  // moved here. The ref may be set before the map can take commands, hence the wait for
  // `isMapReady`. A duration of 0 jumps without animation.
  useEffect(() => {
    if (isMapReady) map.current?.animateCamera({ center: latLng }, { duration: 0 });
  }, [isMapReady, latLng]);

  // Called by the touchable that covers the whole map, so a tap leads to the map page instead of
  // reaching the marker or the map below.
  function openMap() {
    logEvent('sched_manual_map');
    navigation.navigate('plan/schedule/edit/manual-spot-map', { name, latLng });
  }

  return (
    <>
      <Field placeholder="plan.addSched.addManSpot.spotName" value={name} onChange={(text) => change({ name: text })} />
      <Field
        placeholder="plan.addSched.addManSpot.address"
        value={address}
        onChange={(text) => change({ address: text })}
      />
      <View style={styles.map}>
        <AppMap ref={map} initialRegion={regionAround(latLng, 0.005)} onMapReady={() => setMapReady(true)}>
          <Marker coordinate={latLng} />
        </AppMap>
        <Touchable
          label={Translator.t('plan.common.editCoordinates')}
          style={StyleSheet.absoluteFill}
          onPress={openMap}
        />
      </View>
    </>
  );
};

type FieldProps = { placeholder: MessageKey; value: string; onChange: (text: string) => void };

/**
 * Keeps its own focus state, so the delete button shows just in the field being typed in, and
 * there only while it holds text.
 */
const Field = ({ placeholder, value, onChange }: FieldProps) => {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <TextBox
      value={value}
      height={40}
      placeholder={Translator.t(placeholder)}
      showDeleteButton={hasFocus && !!value}
      onChangeText={onChange}
      onPressDelete={() => onChange('')}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    />
  );
};

const styles = createStyle({
  map: { height: 100, borderRadius: 12, overflow: 'hidden', backgroundColor: Color.GREY_100 },
});
