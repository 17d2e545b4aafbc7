/*
 * Draws a card with five round buttons, each with a picture and a translated caption. Four of them
 * log an event and open a fixed screen through one shared helper; the one for places nearby starts
 * a search instead. The name of the current route goes along with each press, so analytics can
 * tell where it came from.
 */
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BookIcon, LocationAndMapIcon, TagIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { logEvent, type EventParams } from '@/platform/analytics';
import { LottiePane } from '@/platform/LottiePane';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { useNearMeSearch } from '@/screens/search/useNearMeSearch';
import { Color } from '@/theme/colors';

/**
 * Both assets are required by literal paths, because Metro collects them while bundling and cannot
 * follow a computed path.
 */
const giftBox = require('@/assets/animations/present_box.json');
const japan = require('@/assets/images/japan.svg');

/**
 * The screens that open without parameters. A screen that needs some does not fit the helper
 * below, which passes the target alone.
 */
type Target = 'app/search/campaigns' | 'app/search/playlists' | 'app/search/prefectures' | 'app/search/genre-search';

/** Five ways to find something without typing. */
export const SearchFeatureControlButtons = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  // Goes its own way past opening: it gets the screen name and takes care of the rest itself.
  const searchNearMe = useNearMeSearch();
  // Called during render, it does nothing yet but return the handler for the press. The screen is
  // spread in last and so wins over a screen in params: the campaign button logs { from: 'search',
  // screen }, the others just { screen }.
  const opening = (target: Target, event: string, params?: EventParams) => () => {
    logEvent(event, { ...params, screen });
    navigation.navigate(target);
  };
  return (
    <View style={[styles.card, style]}>
      <Feature
        caption="search.searchTop.feature"
        onPress={opening('app/search/campaigns', 'click_campaign', { from: 'search' })}
      >
        <LottiePane source={giftBox} size={32} />
      </Feature>
      <Feature caption="search.searchTop.near" onPress={() => searchNearMe({ screen })}>
        <LocationAndMapIcon style={styles.icon} />
      </Feature>
      <Feature caption="general.term.matome" onPress={opening('app/search/playlists', 'click_matome_search')}>
        <BookIcon style={styles.icon} />
      </Feature>
      <Feature
        caption="search.searchTop.japanAndAbroad"
        onPress={opening('app/search/prefectures', 'click_nationwide_search')}
      >
        <Picture decorative source={japan} style={styles.map} />
      </Feature>
      <Feature caption="general.term.genre" onPress={opening('app/search/genre-search', 'click_genre_search')}>
        <TagIcon style={styles.icon} />
      </Feature>
    </View>
  );
};

/**
 * Takes the caption as a message key, not as text. The translated text is used twice, once for
 * shrinkToFit to work out the props that make it fit and once as the content, so both must come
 * from the same key.
 */
const Feature = ({ caption, onPress, children }: { caption: MessageKey; onPress: () => void; children: ReactNode }) => (
  <Touchable style={styles.feature} onPress={onPress}>
    <View style={styles.circle}>{children}</View>
    <Text
      framed
      type="Sys/Caption2"
      color="GREY_900"
      numberOfLines={1}
      style={styles.caption}
      {...shrinkToFit(Translator.t(caption))}
    >
      {Translator.t(caption)}
    </Text>
  </Touchable>
);

/**
 * A caption of 84 in a feature of 66 is centred and reaches 9 beyond it on both sides. The five
 * features take 330 across, and space-evenly shares out what is left. The circle's radius is half
 * its side of 36; change them together.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: Color.GREY_100,
  },
  feature: { alignItems: 'center', gap: 6, width: 66 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: Color.GREY_50,
  },
  icon: { color: Color.CORAL_500 },
  map: { width: 24, height: 24 },
  // A long caption may use the room beside its short neighbours.
  caption: { width: 84, maxWidth: 84, textAlign: 'center' },
});
