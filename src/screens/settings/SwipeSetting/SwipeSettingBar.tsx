import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DiscoverySearchType } from '@/api/enums';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { findUser, showAllowLocation } from '@/platform/location';
import { actions } from '@/store/discovery/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { getRegionName } from '@/utils/regions';
import { useIsOpen } from '@/utils/useIsOpen';

const { Geometry, Recommend, CurrentRegion } = DiscoverySearchType;

const EVENTS = {
  [Geometry]: 'set_area_current_location',
  [Recommend]: 'set_area_recommend',
  [CurrentRegion]: 'set_area_current_region',
};

/** Which feed is edited, and is shown once it is saved. */
export const SwipeSettingBar = () => {
  const { segments, selected, onPressItem } = useInjection();
  return (
    <View role="radiogroup" aria-label={Translator.t('settings.swipe.selectEither')} style={styles.bar}>
      {segments.map(({ type, label }) => {
        const isOn = type === selected;
        return (
          <Touchable
            key={type}
            role="radio"
            selected={isOn}
            style={[styles.segment, isOn && styles.on]}
            onPress={() => onPressItem(type)}
          >
            <Text
              framed
              type={isOn ? 'Sys/Headline3' : 'Sys/Caption'}
              color={isOn ? 'GREY_50' : 'GREY_800'}
              numberOfLines={1}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const selected = useAppSelector(({ discovery }) => discovery.basic.tempSearchType);
  const regionId = useAppSelector(({ discovery }) => discovery.currentRegion.filter.tempRegionId);
  const presses = useRef(0);

  const onPressItem = async (type: DiscoverySearchType) => {
    const own = ++presses.current;
    if (type === selected) return;
    logEvent(EVENTS[type]);
    if (type === Geometry) {
      const isWanted = () => own === presses.current && isOpen();
      const position = await findUser(isWanted);
      if (!isWanted()) return;
      if (!position) return showAllowLocation();
    }
    dispatch(actions.basic.setTempSearchType(type));
  };

  const segments = [
    { type: Geometry, label: Translator.t('search.searchTop.near') },
    { type: Recommend, label: Translator.t('general.term.popular') },
    { type: CurrentRegion, label: getRegionName(regionId) },
  ];
  return { segments, selected, onPressItem };
};

const styles = StyleSheet.create({
  // It grows with names that are longer than the Japanese ones.
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    minWidth: 200,
    maxWidth: '100%',
    padding: 4,
    borderRadius: 20,
    backgroundColor: Color.GREY_50,
  },
  segment: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  on: { minWidth: 76, backgroundColor: Color.CORAL_400, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
});
