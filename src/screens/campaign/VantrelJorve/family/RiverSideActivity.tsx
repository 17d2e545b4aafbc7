/*
 * Shows three riverside activities, each a thumbnail beside its text and a link. A press on the
 * thumbnail puts the entry's large picture into state, which opens ZoomViewer; a press on the link
 * goes through useGuardedLink to the activity's site. One viewer at the end of the band serves all
 * three entries, and closing it clears the state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { outsideAddress } from '@/platform/config';
import { useGuardedLink } from '@/screens/campaign/useGuardedLink';
import { Band, Beside, WidePicture } from '@/screens/campaign/VantrelJorve/layout';
import { Heading, LinkRow, Paragraph, Serif } from '@/screens/campaign/VantrelJorve/typography';
import { ZoomViewer } from '@/screens/campaign/ZoomViewer';
import * as images from '@/utils/images';

/**
 * `name` is both the React key and the value sent with the link's event, so renaming an entry
 * changes what is reported. `as const` keeps each `site` a literal, the key handed to
 * outsideAddress.
 */
const ACTIVITIES = [
  {
    name: 'urbanmarche',
    title: 'アーバンマルシェ',
    text: '月に一度、河川公園に白いテントが並びます。朝採れの野菜に焼きたてのパン、手づくりの雑貨。芝生にシートを広げれば、そのまま家族のランチタイムに。',
    thumbnail: require('@/assets/images/campaign/castry-riverside-marushe.jpg'),
    large: images.VANTRELJORVE_ACTIVITY_MARCHE_LARGE,
    site: 'RIVER_PARK_MARCHE',
  },
  {
    name: 'urbanfront',
    title: 'アーバンフロント',
    text: '昼はカヌーで水の上へ、夜はランタンの灯る岸辺でピクニック。見慣れたビルの街並みも、川の真ん中から眺めると、ちょっとした冒険の景色に変わります。',
    thumbnail: require('@/assets/images/campaign/castry-riverside-front.jpg'),
    large: images.VANTRELJORVE_ACTIVITY_CANOE_LARGE,
    site: 'RIVER_PARK_FRONT',
  },
  {
    name: 'campfield',
    title: 'キャンプフィールド',
    text: '梅田から約15分の、川辺のキャンプ場。道具はすべて借りられるので、はじめての焚き火も手ぶらで。夜景と星空を、ひと晩でどちらも楽しめます。',
    thumbnail: require('@/assets/images/campaign/castry-riverside-camp.jpg'),
    large: images.VANTRELJORVE_ACTIVITY_CAMP_LARGE,
    site: 'CAMP_FIELD',
  },
] as const;

export const RiverSideActivity = () => {
  // A string here, as `large` comes from the images module and not from require.
  const [image, setImage] = useState<string>();
  const openLink = useGuardedLink();
  // Even positions put the picture left and odd ones right: 0 left, 1 right, 2 left, so inserting
  // an entry flips the ones after it.
  return (
    <Band ground="GOLD_25">
      <Heading title="リバーサイドアクティビティ" />
      <WidePicture
        source={images.VANTRELJORVE_RIVERSIDE_HEADER}
        strips={['いつもの河川敷で、', '毎日に笑顔が広がる。']}
      />
      {ACTIVITIES.map(({ name, title, text, thumbnail, large, site }, index) => (
        <Beside
          key={name}
          side={index % 2 ? 'right' : 'left'}
          picture={
            <Touchable label={`${title}の写真を拡大`} onPress={() => setImage(large)}>
              <Picture decorative source={thumbnail} style={styles.thumbnail} />
              <Picture decorative source={require('@/assets/images/campaign/zoom.png')} style={styles.badge} />
            </Touchable>
          }
        >
          <Serif type="Headline1">{title}</Serif>
          <Paragraph>{text}</Paragraph>
          <LinkRow onPress={() => openLink(outsideAddress(site), 'riverside_activity', { name })} />
        </Beside>
      ))}
      <ZoomViewer image={image} onPressClose={() => setImage(undefined)} />
    </Band>
  );
};

/**
 * The badge is absolute, so that it takes no room and the touch area stays the thumbnail's 120 by
 * 190.
 */
const styles = StyleSheet.create({
  thumbnail: { width: 120, height: 190 },
  badge: { position: 'absolute', left: 6, bottom: 6, width: 24, height: 24 },
});
