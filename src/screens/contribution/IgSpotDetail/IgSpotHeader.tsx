import { SpotType } from '@/api/enums';
import type { IgSpotRecord } from '@/api/operations/igSpot';
import { BorderButton } from '@/components/buttons/BorderButton';
import { BackButton } from '@/components/headers/BackButton';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { GlobalLineIcon, MapLineIcon, PencilIcon, RouteIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { igMarkOf } from '@/store/evaluates/records';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { googleMapsUrl, googleSearchUrl } from '@/utils/urls';

type Props = { igspot: IgSpotRecord; isCommonStack: boolean; mayEdit: boolean };

const edits = [
  ['addIgspot.action.updateName', 'show_change_ig_name', 'app/add-igspot/name'],
  ['addIgspot.action.updateMap', 'show_change_ig_map', 'app/add-igspot/location'],
  ['addIgspot.action.updateGenre', 'show_change_ig_genre', 'app/add-igspot/genre'],
  ['addIgspot.action.updateRegion', 'show_change_ig_region', 'app/add-igspot/region'],
] as const;

const useInjection = ({ igspot, isCommonStack }: Props) => {
  const navigation = useAppNavigation();
  const showActionSheet = useActionSheet();
  const { id, name, latitude, longitude, gm_place_id: gmPlaceId } = igspot;
  const likeType = useAppSelector(({ entities }) => igMarkOf(entities.igEvaluates[id]));
  return {
    onPressRoute() {
      logEvent('open_with_googlemap', { my_spot_id: id });
      openUrl(googleMapsUrl({ name: igspot.gm_place_name || name, latitude, longitude, gmPlaceId }));
    },
    onPressSearch() {
      logEvent('search_on_google');
      openUrl(googleSearchUrl(name));
    },
    onPressMap() {
      const place = { latitude, longitude };
      const spotType = SpotType.Instagram;
      if (isCommonStack) {
        const mainImage = igspot.ig_thumbnail_url;
        const params = { ...place, spotType, spotId: id, spotName: name, gmPlaceId, mainImage, likeType } as const;
        navigation.navigate('common', { screen: 'direct-message/map', params });
      } else {
        const item = { ...place, id, key: `igspot_${id}`, type: spotType, gm_place_id: gmPlaceId };
        navigation.navigate('app/map', { screen: 'app/map/main', params: { item, isShowAll: true } });
      }
    },
    onPressEdit: () =>
      showActionSheet(
        edits.map(([text, event, route]) => ({
          text: Translator.t(text),
          onPress() {
            logEvent(event);
            navigation.navigate(route, { type: 'edit', id });
          },
        })),
      ),
  };
};

export const IgSpotHeader = (props: Props) => {
  const on = useInjection(props);
  return (
    <RowColumn style={styles.bar}>
      <BackButton style={styles.back} />
      <BorderButton
        bold
        type="primary"
        text={Translator.t('general.term.route')}
        icon={<RouteIcon style={styles.routeIcon} />}
        containerStyle={styles.route}
        onClick={on.onPressRoute}
      />
      <HeaderButton Icon={GlobalLineIcon} label={Translator.t('a11y.searchWeb')} onPress={on.onPressSearch} />
      <HeaderButton Icon={MapLineIcon} label={Translator.t('a11y.showOnMap')} onPress={on.onPressMap} />
      {props.mayEdit && props.igspot.editable && !props.isCommonStack && (
        <HeaderButton Icon={PencilIcon} label={Translator.t('general.btn.edit')} onPress={on.onPressEdit} />
      )}
    </RowColumn>
  );
};

const styles = createStyle({
  bar: { gap: 20, height: 45, paddingHorizontal: 16 },
  back: { marginRight: 'auto' },
  route: { gap: 4, minHeight: 30, paddingVertical: 0, paddingHorizontal: 12, borderRadius: 15 },
  routeIcon: { width: 16, color: Color.CORAL_400 },
});
