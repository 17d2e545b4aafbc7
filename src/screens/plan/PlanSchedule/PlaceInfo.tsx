import { ScrollView, View } from 'react-native';
import { SpotType } from '@/api/enums';
import { GoogleMapIcon, LocationAndMapIcon, MapLineIcon, ScheduleTrainIcon, SearchIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { appleMapLink, buildGoogleMapLinkBySchedule } from '@/screens/plan/mapAddresses';
import { Pill } from '@/screens/plan/Pill';
import { IconRow, INDENT } from '@/screens/plan/PlanSchedule/IconRow';
import { markOf } from '@/store/evaluates/records';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SchedulePlace } from '@/store/plan/scheduleRecords';
import { actions as nearbySearch } from '@/store/plan/searchNealySpot/slice';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

type Props = { planId: number; schedId: number; place: SchedulePlace };

export const PlaceInfo = (props: Props) => {
  const { place } = props;
  const { name, onPressMap, onPressRoute, onPressSearch } = useInjection(props);
  const address = addressLine(place);
  return (
    <View style={styles.section}>
      <IconRow Icon={place.type === 'station' ? ScheduleTrainIcon : LocationAndMapIcon}>
        <Text type="Sys/Headline3" color={place.name ? 'GREY_900' : 'GREY_500'}>
          {name}
        </Text>
        <Text type="Sys/Caption" color={address ? 'GREY_700' : 'GREY_500'}>
          {address || Translator.t('plan.common.addressNotSet')}
        </Text>
      </IconRow>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.buttons}>
        <Pill Icon={MapLineIcon} text={Translator.t('general.term.map')} onPress={onPressMap} />
        <Pill Icon={GoogleMapIcon} text={Translator.t('general.term.route')} onPress={onPressRoute} />
        <Pill Icon={SearchIcon} text={Translator.t('general.term.nearbySpots')} onPress={onPressSearch} />
      </ScrollView>
    </View>
  );
};

function addressLine({ type, address, regionName, stationName }: SchedulePlace) {
  if (type === 'igspot') return [regionName, stationName].filter(Boolean).join(' / ');
  return type === 'station' ? regionName : address;
}

const useInjection = ({ planId, schedId, place }: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const showActionSheet = useActionSheet();
  const { latitude, longitude, closed } = place;
  const spotId = place.type === 'spot' ? place.id : undefined;
  const evaluation = useAppSelector((state) => selectEvaluate(state, spotId));
  const name = place.name || Translator.t('plan.common.spotNameNotSet');
  const routeUrl = buildGoogleMapLinkBySchedule({ place }) ?? '';
  const ids = { plan_id: planId, sched_id: schedId };

  function openOwnMap() {
    if (!spotId) {
      const params = { name, latitude, longitude, routeUrl };
      return navigation.navigate('common', { screen: 'plan/schedule/map', params });
    }
    navigation.navigate('common', {
      screen: 'direct-message/map',
      params: {
        spotId,
        spotName: place.name,
        spotType: SpotType.Standard,
        latitude,
        longitude,
        gmPlaceId: place.gmPlaceId,
        mainImage: place.heroImage,
        closed,
        color: closed ? 'oriental-blue' : 'default',
        likeType: closed ? undefined : markOf(evaluation),
      },
    });
  }

  const entry = (type: string, text: string, open: () => void) => ({
    text,
    onPress() {
      logEvent('click_sched_map', { name: 'execute', type, ...ids });
      open();
    },
  });

  return {
    name,
    onPressMap() {
      logEvent('click_sched_map', { name: 'click', ...ids });
      showActionSheet([
        entry('pilvo-map', Translator.t('map.viewInPilvoMap'), openOwnMap),
        entry('google-map', Translator.t('map.viewInGoogleMap'), () => openUrl(routeUrl)),
        ...(isIOS ? [entry('apple-map', Translator.t('map.viewInAppleMap'), () => openUrl(appleMapLink(place)))] : []),
      ]);
    },
    onPressRoute() {
      logEvent('click_gmap_btn', { type: 'google-map', ...ids });
      openUrl(routeUrl);
    },
    onPressSearch() {
      logEvent('search_near_spot', ids);
      dispatch(nearbySearch.prepareNealySpotSearch());
      navigation.navigate('common', {
        screen: 'plan/schedule/edit/search-nealy-spot/search',
        params: { planId, schedId, spotId, latitude, longitude },
      });
    },
  };
};

const styles = createStyle({
  section: { gap: 12 },
  buttons: { gap: 8, paddingLeft: INDENT, paddingRight: 16 },
});
