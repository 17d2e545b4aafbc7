import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PlaylistTag } from '@/api/operations/playlist';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { CreatorChip } from '@/screens/search/shared/CreatorChip';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { regionGroupNames } from '@/store/playlists/searchResult/selectors';
import { actions as playlistSearch, type RegionGroupKey } from '@/store/playlists/searchResult/slice';

type Group = { key: RegionGroupKey; emoji: string; label: MessageKey; event?: string };

const groups: Group[] = [
  { key: 'hokkaido_tohoku', emoji: '🐮', label: 'general.region_groups.hokkaido_tohoku', event: 'hokkaido/tohoku' },
  { key: 'kanto', emoji: '🗼', label: 'general.region_groups.kanto' },
  { key: 'chubu', emoji: '🌊', label: 'general.region_groups.chubu' },
  { key: 'kinki', emoji: '🐙', label: 'general.region_groups.kinki' },
  { key: 'chugoku', emoji: '⛩️', label: 'general.region_groups.chugoku' },
  { key: 'shikoku', emoji: '🛳️', label: 'general.region_groups.shikoku' },
  { key: 'kyushu', emoji: '🌄', label: 'general.region_groups.kyushu' },
  { key: 'korea', emoji: '🇰🇷', label: 'general.region.korea' },
  { key: 'taiwan', emoji: '🇹🇼', label: 'general.region.taiwan' },
  { key: 'hawaii', emoji: '🌺', label: 'general.region.hawaii' },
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
    onPressGroup({ key, event }: Group) {
      logEvent('click_region_grp', { name: event ?? key, screen });
      dispatch(
        playlistSearch.prepareRegionGroupSearch({ regionGroup: key, title: `${regionGroupNames[key]}のまとめマップ` }),
      );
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
