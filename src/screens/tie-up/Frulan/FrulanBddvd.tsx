/*
 * Lists the services that stream an anime, grouped by how one pays, followed by a banner that
 * leads to its discs. The page reads nothing from the store: the groups come from the `services`
 * table, and each link turns its address name into an address only when pressed. Both parts are
 * headed by `Bar`, a coloured strip with an ornament at either end.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { outsideAddress } from '@/platform/config';
import type { OutsideAddressName } from '@/platform/settingNames';
import { BROWN, cast, PINK } from '@/screens/tie-up/Frulan/look';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { frames } from '@/screens/tie-up/shared/frames';
import { Flanked, type OrnamentProps } from '@/screens/tie-up/shared/Ornament';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { Section } from '@/screens/tie-up/shared/Section';
import { Color } from '@/theme/colors';
import { FRULAN_BDDVD_BANNER } from '@/utils/images';
import { openUrl } from '@/utils/openUrl';

/**
 * The keys are the headings shown on the page, and both groups and links appear in the order
 * written, since `Object.entries` keeps insertion order for keys that aren't whole numbers. A
 * label is also the React key of its link, so it must not occur twice within one group. The second
 * item of a pair is the name of a setting, not an address, and its type makes a misspelt name fail
 * to compile.
 */
const services: Record<string, [label: string, address: OutsideAddressName][]> = {
  定額見放題サイト: [
    ['Amazon Prime Video', 'FRULAN_PRIME_VIDEO'],
    ['バンダイチャンネル', 'FRULAN_BANDAI_CHANNEL'],
    ['U-NEXT', 'FRULAN_U_NEXT'],
    ['dアニメストア', 'FRULAN_D_ANIME_STORE'],
    ['Hulu', 'FRULAN_HULU'],
    ['FOD', 'FRULAN_FOD'],
    ['アニメ放題', 'FRULAN_ANIME_HODAI'],
  ],
  都度課金サイト: [
    ['ひかりTV', 'FRULAN_HIKARI_TV'],
    ['Rakuten TV', 'FRULAN_RAKUTEN_TV'],
    ['ビデオマーケット', 'FRULAN_VIDEO_MARKET'],
    ['Google Play', 'FRULAN_GOOGLE_PLAY'],
    ['ニコニコ動画', 'FRULAN_NICONICO'],
  ],
};

/** Where the anime can be watched and bought. Its spots lead here. */
export const FrulanBddvd = () => (
  <PartnerPage frame={frames.frulanBddvd}>
    <Section ground="#FBE9BD" style={styles.introduction}>
      <Centred type="Sys/Headline3" color={BROWN}>
        {'潮見ヶ浦が舞台のTVアニメ『Frulan』を観て\n旅をもっと楽しもう！'}
      </Centred>
    </Section>
    <Section>
      <Bar text="『Frulan』大好評配信中！" color={PINK} left={cast.blue} right={cast.yellow} />
      {Object.entries(services).map(([heading, links]) => (
        <View key={heading} style={styles.group}>
          <Text role="heading" type="Sys/Headline3" style={{ color: PINK }}>
            {heading}
          </Text>
          <View style={styles.links}>
            {links.map(([label, address]) => (
              <Touchable key={label} role="link" style={styles.link} onPress={() => openUrl(outsideAddress(address))}>
                <Text underline type="Sys/Body3" style={{ color: BROWN }}>
                  {label}
                </Text>
              </Touchable>
            ))}
          </View>
        </View>
      ))}
    </Section>
    <Section style={styles.discs}>
      <Bar text={'『Frulan』Blu-ray＆DVD\n全2巻 好評発売中！'} color="#2F7DB8" left={cast.pink} right={cast.elder} />
      <Touchable role="link" label="Blu-ray＆DVD" onPress={() => openUrl(outsideAddress('FRULAN_DISCS'))}>
        <Picture decorative source={FRULAN_BDDVD_BANNER} style={styles.banner} />
      </Touchable>
    </Section>
  </PartnerPage>
);

/**
 * The ornaments borrow their type from `OrnamentProps`, so whatever `Ornament` can draw may stand
 * at either end, and a change there carries over.
 */
type BarProps = { text: string; color: string; left: OrnamentProps['of']; right: OrnamentProps['of'] };

/**
 * The text and the dashed border are both `GREY_50`, so `color` has to be dark enough for them to
 * show. It may stand below the page that uses it because that page's body runs only on rendering,
 * when the whole module has been evaluated.
 */
const Bar = ({ text, color, left, right }: BarProps) => (
  <View style={[styles.bar, { backgroundColor: color }]}>
    <View style={styles.stitches}>
      <Flanked of={left} right={right} size={30}>
        <Centred role="heading" type="Sys/Headline3" color={Color.GREY_50} style={styles.barText}>
          {text}
        </Centred>
      </Flanked>
    </View>
  </View>
);

/**
 * The inner radius of a bar follows from the outer one: 40 less the padding of 4 gives 36, which
 * keeps the dashed line parallel to the edge round the corners. Change one of the three and the
 * others must follow.
 */
const styles = StyleSheet.create({
  introduction: { paddingVertical: 20 },
  bar: { padding: 4, borderRadius: 40 },
  stitches: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 36,
    borderColor: Color.GREY_50,
  },
  barText: { flex: 1 },
  group: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: Color.GREY_50 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  link: { paddingVertical: 8 },
  discs: { paddingTop: 0, paddingBottom: 48 },
  banner: { width: '100%', aspectRatio: 358 / 259 },
});
