import { useRoute } from '@react-navigation/native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useNearMeSearch } from '@/screens/search/useNearMeSearch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectGenres } from '@/store/masters/selectors';
import { actions } from '@/store/ui/search/slice';

/** `flag` marks the genres that a chip searches. */
const shortcuts = [
  { type: 'near', emoji: '📍', label: 'search.searchSpot.nearbySpots' },
  { type: 'cafe', emoji: '☕️', label: 'search.searchSpot.cafe', flag: 'isCafe' },
  { type: 'instagrammable', emoji: '📷', label: 'search.searchSpot.photogenic' },
  { type: 'dish', emoji: '🍴', label: 'search.searchSpot.food', flag: 'isFood' },
  { type: 'sightseeing', emoji: '🎡', label: 'search.searchSpot.sightseeing', flag: 'isTourism' },
  { type: 'alcohol', emoji: '🍷', label: 'search.searchSpot.alchol', flag: 'isAlchol' },
] as const;

/** Chips that find spots with one tap. */
export const SpotSuggest = () => {
  const onPress = useInjection();
  return (
    <ChipRow wrap>
      {shortcuts.map((shortcut) => (
        <Chip
          key={shortcut.type}
          label={shortcut.emoji + Translator.t(shortcut.label)}
          onPress={() => onPress(shortcut)}
        />
      ))}
    </ChipRow>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const genres = useAppSelector(selectGenres);
  const searchNearMe = useNearMeSearch();

  return (shortcut: (typeof shortcuts)[number]) => {
    if (shortcut.type === 'near') {
      logEvent('click_shortcut', { type: 'near' });
      searchNearMe();
      return;
    }
    logEvent('click_shortcut', { type: shortcut.type, screen });
    if (shortcut.type === 'instagrammable') {
      dispatch(actions.prepareInstagrammableSearch());
    } else {
      dispatch(actions.prepareGenreSearch());
      dispatch(actions.setGenreIds(genres.filter((genre) => genre[shortcut.flag]).map(({ id }) => id)));
    }
    navigation.navigate('app/search/result-list', {});
  };
};
