/*
 * Lays out a promotional page for an anime: links to its trailer and official site, plan cards,
 * cards for collections of spots, and a closing video block. Wording, colours and most pictures
 * are fixed in the code, while the ids, titles and hero images that can change come from the
 * store. The two arrays at the top join the halves, since each entry's `field` names the key of
 * the store's data that belongs to its fixed text. Opening the page asks for that data, the
 * selector passes it to the cards, and each press goes through `open` together with an event name.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { outsideAddress } from '@/platform/config';
import { BROWN, cast, PINK } from '@/screens/tie-up/Frulan/look';
import { SpotsVideo } from '@/screens/tie-up/Frulan/SpotsVideo';
import { BubbleHeading } from '@/screens/tie-up/shared/BubbleHeading';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { frames } from '@/screens/tie-up/shared/frames';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Flanked, Ornament } from '@/screens/tie-up/shared/Ornament';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { PlanCard } from '@/screens/tie-up/shared/PlanCard';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';
import { FRULAN_PHOTOS } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

/**
 * Each `field` is a key of the page's data in the store, and also serves as the React key, so it
 * must be unique here. `as const` keeps it a literal type, which lets `data[field]` be checked:
 * 'plan1Id' is accepted where a plain string would not be. The order here is the order on screen,
 * and the line breaks in the titles are shown as written.
 */
const plans = [
  {
    field: 'plan1Id',
    title: 'Frulanと満喫！\n潮見ヶ浦周遊1日プラン',
    tag: '#潮見ヶ浦 #お寺 #お土産',
    photo: require('@/assets/images/tie-up/frulan/temple.webp'),
    guide: cast.blue,
  },
  {
    field: 'plan2Id',
    title: 'Frulanと満喫！\n白波岬日帰りプラン',
    tag: '#白波岬 #グルメ #景色',
    photo: require('@/assets/images/tie-up/frulan/cape.webp'),
    guide: cast.pink,
  },
] as const;

/**
 * These work like the plans, but `data[field]` is here an object with an id, a title and a hero
 * image, and it may be absent. The description and colour stand here, so a card is drawn with both
 * even before its object has arrived. 'matome1', for instance, takes its title from
 * `data.matome1?.title` and its pale blue from this entry.
 */
const matomes = [
  {
    field: 'matome1',
    color: '#E3F4FC',
    description:
      'TVアニメ『Frulan』は、潮見ヶ浦と白波岬をモデルに生まれました。浜辺も坂道も商店街も、あの場面の景色がいっぱい。フルランたちが暮らす世界を、ぜひ現地で感じてみてください。',
  },
  {
    field: 'matome2',
    color: '#FFE9F0',
    description:
      '観光客にも地元の人にも愛される、おすすめグルメを集めました。ふかふかの名物まんじゅうに、朝どれの地魚がたっぷりのった丼。歩きつかれたら、雰囲気のいいカフェでひと休み。',
  },
  {
    field: 'matome3',
    color: '#FFF6D6',
    description:
      '歴史と文化、そして自然が出会う潮見ヶ浦・白波岬エリア。海を見守りつづける古いお寺から、水平線をひとりじめできる岬の展望台まで、見逃せないスポットをまとめてご紹介します。',
  },
] as const;

/** The places on which an anime's setting is modelled. In Japanese for everybody. */
export const Frulan = () => {
  // Called for its effect alone. Nothing below waits for it, so the page is first drawn with
  // whatever the store already holds.
  useLoadOnOpen(fetchPage.frulan);
  // The whole slice is selected, so a change to any of its fields draws the page again. The parts
  // of a matome must be read with `?.`, as the cards below do.
  const data = useAppSelector((state) => state.frulan);
  // Both plan cards share one event name, as do the matome cards, so the name alone doesn't tell
  // which card was pressed.
  const open = useLogThenOpen();
  return (
    <PartnerPage frame={frames.frulan}>
      <Section ground={['#FBE9BD', '#FFE3EC']} style={styles.links}>
        <Touchable role="link" label="PVを見る" onPress={() => open.outside(outsideAddress('FRULAN_PV'), 'frulan_pv')}>
          <Picture decorative source={require('@/assets/images/tie-up/frulan/pv.webp')} style={styles.link} />
        </Touchable>
        <Touchable
          role="link"
          label="TVアニメ公式サイト"
          dim={0.2}
          onPress={() => open.outside(outsideAddress('FRULAN_TV'), 'frulan_tv')}
        >
          <Picture decorative source={require('@/assets/images/tie-up/frulan/tv.webp')} style={styles.link} />
        </Touchable>
      </Section>
      <Picture decorative source={FRULAN_PHOTOS} style={styles.photos} />

      <Section style={styles.plans}>
        <Picture
          decorative
          source={require('@/assets/images/tie-up/frulan/ground.svg')}
          style={StyleSheet.absoluteFill}
        />
        <Picture decorative source={require('@/assets/images/ornaments/bunting.svg')} style={styles.bunting} />
        <Flanked of={['shell', '#F79BB8']} size={24}>
          <BubbleHeading text="フルランと巡ろう！旅のしおり" color={PINK} />
        </Flanked>
        {plans.map(({ field, title, tag, photo, guide }) => (
          <PlanCard
            key={field}
            title={title}
            tag={tag}
            thumbnail={photo}
            accent={PINK}
            ornament={<Ornament of={guide} size={44} />}
            onPressShow={() => open.plan(data[field], 'frulan_show_plan')}
          />
        ))}
      </Section>

      <Section style={styles.matomes}>
        <Ornament of={['wave', '#D8F1FB']} size={56} at={{ top: 4, left: -6 }} />
        <Ornament of={['blossom', '#FFE3EC']} size={56} at={{ top: 4, right: -6 }} />
        <Ornament of={['shell', '#FFE3EC']} size={56} at={{ bottom: 8, left: 4 }} />
        <Ornament of={['wave', '#D8F1FB']} size={56} at={{ bottom: 8, right: 4 }} />
        <Flanked of={['sparkle', '#F7C94B']} size={28}>
          <Centred role="heading" type="Sys/Headline1" color={BROWN}>
            {'おすすめスポットを\nまとめマップでチェック！'}
          </Centred>
        </Flanked>
        {matomes.map(({ field, color, description }) => (
          <MatomeCard
            key={field}
            raised
            thumbnail={resizeImagePath(data[field]?.hero_image, 400)}
            title={data[field]?.title}
            description={description}
            color={color}
            onPress={() => open.playlist(data[field]?.id, 'frulan_show_matome')}
          />
        ))}
        <RowColumn style={styles.parade}>
          <Ornament of={cast.blue} size={40} />
          <Ornament of={cast.pink} size={52} />
          <Ornament of={cast.yellow} size={40} />
        </RowColumn>
      </Section>

      <SpotsVideo youtubeId={data.youtubeId} />
    </PartnerPage>
  );
};

/**
 * Ratios are width over height: on a page 390 wide, the photos come out 309 high and the bunting
 * 22. The bunting is positioned absolutely and so takes no room in the layout. The top padding of
 * 48 in `plans` is what keeps the heading clear of it, by 26 at that width.
 */
const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'center' },
  link: { width: 150, height: 150 },
  photos: { width: '100%', aspectRatio: 390 / 309 },
  plans: { paddingTop: 48 },
  bunting: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 390 / 22 },
  matomes: { paddingTop: 48 },
  parade: { alignItems: 'flex-end', justifyContent: 'center', gap: 24 },
});
