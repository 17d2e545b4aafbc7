import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PlaylistTag } from '@/api/operations/playlist';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { CreatorChip } from '@/screens/search/shared/CreatorChip';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions as playlistSearch, type RegionGroupKey } from '@/store/playlists/searchResult/slice';

/** The search is titled with `place`, in Japanese whatever the language. */
type Group = { key: RegionGroupKey; emoji: string; label: MessageKey; place: string; event?: string };

const groups: Group[] = [
  {
    key: 'hokkaido_tohoku',
    emoji: '🐮',
    label: 'general.region_groups.hokkaido_tohoku',
    place: '北海道・東北地方',
    event: 'hokkaido/tohoku',
  },
  { key: 'kanto', emoji: '🗼', label: 'general.region_groups.kanto', place: '関東地方' },
  { key: 'chubu', emoji: '🌊', label: 'general.region_groups.chubu', place: '中部地方' },
  { key: 'kinki', emoji: '🐙', label: 'general.region_groups.kinki', place: '近畿地方' },
  { key: 'chugoku', emoji: '⛩️', label: 'general.region_groups.chugoku', place: '中国地方' },
  { key: 'shikoku', emoji: '🛳️', label: 'general.region_groups.shikoku', place: '四国地方' },
  { key: 'kyushu', emoji: '🌄', label: 'general.region_groups.kyushu', place: '九州地方・沖縄' },
  { key: 'korea', emoji: '🇰🇷', label: 'general.region.korea', place: '韓国' },
  { key: 'taiwan', emoji: '🇹🇼', label: 'general.region.taiwan', place: '台湾' },
  { key: 'hawaii', emoji: '🌺', label: 'general.region.hawaii', place: 'ハワイ' },
];

/** Chips that find playlists by part of the country, by creator or by tag. It keeps 16 points at its sides. */
export const MatomeSuggestButtons = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { tags, onPressGroup, onPressTag } = useInjection();
  return (
    <View style={style}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <View style={styles.rows}>
          <ChipRow>
            {groups.map((group) => (
              <Chip
                key={group.key}
                label={group.emoji + Translator.t(group.label)}
                onPress={() => onPressGroup(group)}
              />
            ))}
          </ChipRow>
          <ChipRow>
            <CreatorChip />
            {tags.map((tag) => (
              <Chip key={tag.id} label={`#${tag.name}`} onPress={() => onPressTag(tag)} />
            ))}
          </ChipRow>
        </View>
      </ScrollView>
    </View>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const tags = useAppSelector(({ home }) => home.playlistTags.tags);
  return {
    tags,
    onPressGroup({ key, place, event }: Group) {
      logEvent('click_region_grp', { name: event ?? key, screen });
      dispatch(playlistSearch.prepareRegionGroupSearch({ regionGroup: key, title: `${place}のまとめマップ` }));
      navigation.navigate('app/search/playlists/result');
    },
    onPressTag({ id, name }: PlaylistTag) {
      logEvent('click_tagged_playlists', { id, title: name, screen });
      dispatch(playlistSearch.prepareTagSearch({ tagId: id, tagName: name }));
      navigation.navigate('app/search/playlists/result');
    },
  };
};

const styles = StyleSheet.create({ rows: { gap: 12, paddingHorizontal: 16 } });
