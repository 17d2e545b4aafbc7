/*
 * Shows one campaign at a time as a coloured bar and moves on to the next after a fixed time. The
 * hook holds an index into the campaigns table, and text, colour and press handler are all taken
 * from the entry at that index, so they change together. The start is drawn at random, and the
 * interval ends when the button unmounts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Color } from '@/theme/colors';

/** The pages that exist in Japanese only have a fixed `text`. */
const campaigns = [
  { name: 'velora', key: 'search.searchTop.shortcut.velora', route: 'velora/main', color: 'rgb(204, 238, 238)' },
  {
    name: 'zudorovoriz',
    key: 'search.searchTop.shortcut.siluna',
    route: 'zudorovoriz/main',
    color: 'rgb(209, 223, 242)',
  },
  { name: 'zendra', key: 'search.searchTop.shortcut.zendra', route: 'zendra/main', color: 'rgb(249, 216, 198)' },
  {
    name: 'goshuin-merova',
    key: 'search.searchTop.shortcut.merova',
    route: 'goshuin-merova/main',
    color: 'rgb(239, 206, 211)',
  },
  {
    name: 'tessaly',
    text: '🔥【大阪】アストビーVSレリン グルメ三番勝負！',
    route: 'tessaly',
    color: 'rgb(249, 225, 142)',
  },
  {
    name: 'frulan',
    text: '🏄‍♀️TVアニメ『Frulan』と巡る海辺の町のオススメ！',
    route: 'frulan',
    color: 'rgb(252, 224, 223)',
  },
  {
    name: 'corvith',
    text: '✨【大阪・コルヴィス】魅力発掘プロジェクト！',
    route: 'corvith/main',
    color: 'rgb(255, 249, 170)',
  },
] as const;

/**
 * In milliseconds. With seven campaigns a full round takes 28 seconds.
 */
const SHOWN_FOR = 4000;

/** Advertises the partners' pages, one after the other. */
export const CampaignShortCutButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { text, color, onPress } = useInjection();
  // The colour fades to that of the next campaign, while the text changes at once.
  const ground = useAnimatedStyle(() => ({ backgroundColor: withTiming(color) }));
  return (
    <Touchable style={style} onPress={onPress}>
      <Animated.View style={[styles.bar, ground]}>
        <Text type="Sys/Caption" color="GREY_900" numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        <ArrowRightIcon style={styles.arrow} />
      </Animated.View>
    </Touchable>
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  // Math.random stays below 1, so with seven entries the index runs from 0 to 6. The function form
  // draws once, on the first render.
  const [index, setIndex] = useState(() => Math.floor(Math.random() * campaigns.length));
  useEffect(() => {
    // Takes the shown index from the updater, because the effect runs once and would otherwise
    // keep seeing the first one. After 6 comes (6 + 1) % 7 = 0.
    const timer = setInterval(() => setIndex((shown) => (shown + 1) % campaigns.length), SHOWN_FOR);
    return () => clearInterval(timer);
  }, []);

  // The index never leaves the table as long as the table has an entry, which is what the
  // assertion relies on.
  const campaign = campaigns[index]!;
  return {
    text: 'key' in campaign ? Translator.t(campaign.key) : campaign.text,
    color: campaign.color,
    onPress() {
      logEvent('campaign_shortcut', { name: campaign.name });
      // The 'tessaly' page is a screen inside 'common' and has to be reached through it; the
      // others are navigated to by their own route. A new campaign needs a route that fits one of
      // these two ways.
      if (campaign.route === 'tessaly') navigation.navigate('common', { screen: campaign.route });
      else navigation.navigate(campaign.route);
    },
  };
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12, borderRadius: 12 },
  text: { flex: 1 },
  arrow: { width: 16, color: Color.GREY_700 },
});
