/*
 * Supplies the details view with the spot record, the state of the message dialog and a handler
 * for each press. Most handlers log an event and then open an address or navigate; the map press
 * goes through a second hook, which offers a choice of maps and acts on the answer. Both hooks
 * read the spot's id from the detail context and the current route's name for the log. Handlers
 * that read the record do nothing while it is absent, whereas those that need only the id work
 * without it.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { SpotType } from '@/api/enums';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import type { SendData } from '@/screens/message/shared/SendDmModal';
import { shareSpot } from '@/screens/spot/shared/shareSpot';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { formatRegularHolidays } from '@/screens/spot/shared/SpotDetailContent/Details/formatRegularHolidays';
import { markOf } from '@/store/evaluates/records';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SpotRecord } from '@/store/spots/records';
import { selectSpot } from '@/store/spots/selectors';
import { showAlertIfMapFiltered } from '@/store/ui/map/thunks';
import { hasPosition } from '@/utils/coordinates';
import { openUrl } from '@/utils/openUrl';
import { appleMapsUrl, googleMapsUrl, googleSearchUrl, phoneUrl } from '@/utils/urls';

/** What the reader can do with the facts about a spot. */
export const useInjection = () => {
  const { name: screen } = useRoute();
  const navigation = useAppNavigation();
  const { spotId } = useSpotDetail();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const openMapSheet = useMapSheet();
  const [isShowDmModal, setIsShowDmModal] = useState(false);
  const [dmSendData, setDmSendData] = useState<SendData>();

  // The screen and the id are spread in last, so params can't overwrite them.
  const log = (event: string, params?: { url: string }) => logEvent(event, { ...params, screen, spot_id: spotId });

  return {
    spot,
    isShowDmModal,
    dmSendData,
    regularHoliday: spot && formatRegularHolidays(spot.regularHolidays),
    onPressMap() {
      if (spot) openMapSheet(spot);
    },
    onPressPhone(number: string) {
      log('click_phone');
      openUrl(phoneUrl(number));
    },
    // One check covers both a missing spot and a spot without a station. The station's fields are
    // copied into a new object to become the route's params.
    onPressBusStop() {
      if (!spot?.qorvanBusStation) return;
      log('click_qorvan_bus');
      navigation.navigate('common', { screen: 'qorvan-bus', params: { ...spot.qorvanBusStation } });
    },
    onPressReviewLink(url: string) {
      log('search_on_review', { url });
      openUrl(url);
    },
    onPressGoogleSearch() {
      if (!spot) return;
      log('search_on_google');
      openUrl(googleSearchUrl(spot.name));
    },
    onPressFix() {
      log('suggest_fix');
      navigation.navigate('spot/fix', { spotId });
    },
    // Data and visibility are set in the same handler, so React applies them in one render and the
    // dialog doesn't open without its data.
    onPressDm() {
      log('click_send_dm');
      setDmSendData({ type: 'spot', spotIds: [spotId], igspotIds: [] });
      setIsShowDmModal(true);
    },
    // Clears the data as well, so that the next opening starts from what onPressDm sets.
    onPressCloseDm() {
      setDmSendData(undefined);
      setIsShowDmModal(false);
    },
    // Only the first phone number is shared; for a spot without one, the middle entry is
    // undefined.
    onPressShare() {
      if (!spot) return;
      log('sns_share');
      shareSpot(spot.extId, [spot.name, spot.phones[0], spot.address]);
    },
  };
};

/** Asks on which map to show the spot. */
const useMapSheet = () => {
  const { name: screen } = useRoute();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const { spotId, isCommonStack, mapPressBehavior } = useSpotDetail();
  const evaluation = useAppSelector((state) => selectEvaluate(state, spotId));

  // The name is added only when given, so events without one don't carry an empty field.
  const log = (event: string, name?: string) => logEvent(event, { ...(name && { name }), screen, spot_id: spotId });

  // Picks one of three ways, and their order matters. Going back comes first and wins even for a
  // closed spot or on the common stack. Next comes the map tab, for an open spot outside that
  // stack. What remains, a closed spot or a page on the common stack, gets the map of a single
  // spot.
  const openPilvoMap = ({ closed, latitude, longitude, gmPlaceId, name, heroImage }: SpotRecord) => {
    if (mapPressBehavior === 'back') return navigation.goBack();
    // The map tab lies under the common stack, and knows no closed spots.
    if (!isCommonStack && !closed) {
      // The key is built from the id, so spot 7 becomes "spot_7".
      const item = { id: spotId, key: `spot_${spotId}`, type: 'standard', latitude, longitude, gm_place_id: gmPlaceId };
      dispatch(showAlertIfMapFiltered());
      return navigation.navigate('app/map', { screen: 'app/map/main', params: { item, isShowAll: true } });
    }
    navigation.navigate('common', {
      screen: 'direct-message/map',
      params: {
        closed,
        color: closed ? 'oriental-blue' : 'default',
        spotType: SpotType.Standard,
        spotId,
        latitude,
        longitude,
        spotName: name,
        gmPlaceId,
        mainImage: heroImage,
        likeType: markOf(evaluation),
      },
    });
  };

  // Builds the choices anew at each press. Entries that don't apply are false and are filtered out
  // before the sheet opens: on an iPhone a spot with a position gets three, while on Android one
  // without a position gets only Google Maps, unless the page goes back to its map. Going back
  // needs no coordinates, hence the "or" in the first condition.
  return (spot: SpotRecord) => {
    const maps = [
      (hasPosition(spot) || mapPressBehavior === 'back') && {
        text: Translator.t('map.viewInPilvoMap'),
        onPress() {
          log('open_with_pilvomap');
          openPilvoMap(spot);
        },
      },
      {
        text: Translator.t('map.viewInGoogleMap'),
        onPress() {
          log('open_with_googlemap');
          openUrl(googleMapsUrl(spot));
        },
      },
      isIOS && {
        text: Translator.t('map.viewInAppleMap'),
        onPress() {
          log('open_with_applemap');
          openUrl(appleMapsUrl(spot));
        },
      },
    ].filter((map) => !!map);

    // Logged before the sheet opens, so the opening is recorded whatever the answer; closing it
    // without a choice logs a second event.
    log('click_item', 'open_map_action');
    askForAction(maps, { onCancel: () => log('click_item', 'cancel_map_action') });
  };
};
