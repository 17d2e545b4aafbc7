import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RegionRecord } from '@/store/masters/records';
import { selectPrefectureGroups, selectRegions } from '@/store/masters/selectors';
import { actions as spotSearch } from '@/store/ui/search/slice';
import { POPULAR_REGION_IDS } from '@/utils/regions';

/** A spot search in any prefecture, by one tap. */
export const Prefectures = () => {
  const { popular, groups, onPressItem } = useInjection();
  const chips = (regions: RegionRecord[], key?: number) => (
    <ChipRow key={key} wrap>
      {regions.map(({ id, emoji, name }) => (
        <Chip key={id} label={emoji + name} onPress={() => onPressItem(id)} />
      ))}
    </ChipRow>
  );
  return (
    <Page scroll header={<BasicHeader title={Translator.t('search.japan.japanAndAbroad')} />} style={styles.list}>
      <Title name="search.japan.frequentlySearchedArea" />
      {chips(popular)}
      <Title name="general.text.allRegions" />
      {groups.map(chips)}
    </Page>
  );
};

const Title = ({ name }: { name: MessageKey }) => (
  <Text role="heading" type="Sys/Headline3" color="GREY_700" style={styles.title}>
    {Translator.t(name)}
  </Text>
);

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const regions = useAppSelector(selectRegions);
  const groups = useAppSelector(selectPrefectureGroups);
  return {
    popular: POPULAR_REGION_IDS.flatMap((wanted) => regions.filter(({ id }) => id === wanted)),
    groups,
    onPressItem(regionId: number) {
      dispatch(spotSearch.prepareRegionSearch({ regionId }));
      logEvent('click_all_prefecture', { region_id: regionId, screen });
      navigation.navigate('app/search/result-list', {});
    },
  };
};

const styles = StyleSheet.create({
  list: { gap: 28, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 80 },
  title: { marginTop: 8, marginBottom: -12 },
});
