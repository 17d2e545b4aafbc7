import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useClickLog } from '@/components/navigation/useClickLog';
import { PhotoCarousel } from '@/components/pictures/PhotoCarousel';
import { Picture } from '@/components/pictures/Picture';
import { sidewaysOnly } from '@/components/pictures/sidewaysOnly';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { PlaylistImageModal } from '@/screens/playlist/PlaylistShow/media/PlaylistImageModal';
import { SIDE } from '@/screens/playlist/PlaylistShow/SpotGallery';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

type Props = { items: { url: string }[]; style?: StyleProp<ViewStyle> };

/** The playlist's own pictures. Every slide has the proportions of the first that can be loaded. */
export const PlaylistImageCarousel = ({ items, style }: Props) => {
  const logClick = useClickLog();
  const width = useAppSize().width - 2 * SIDE;
  const [heightToWidth, setHeightToWidth] = useState<number>();
  const [measured, setMeasured] = useState(0);
  const [index, setIndex] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const count = items.length;
  if (count === 0) return null;

  if (!heightToWidth) {
    return (
      <Picture
        decorative
        source={items[measured]?.url}
        contentFit="contain"
        style={styles.measured}
        onLoad={({ source }) => setHeightToWidth(source.height / source.width)}
        onLoadEnd={() => setMeasured(Math.min(measured + 1, count - 1))}
      />
    );
  }

  const open = () => {
    logClick('open_carousel_image', { image_index: index });
    setOpen(true);
  };
  const close = () => {
    logClick('close_carousel_image');
    setOpen(false);
  };

  return (
    <View style={style}>
      <PhotoCarousel
        loop
        data={items}
        scrollEnabled={count > 1}
        layout={{ type: 'parallax', scale: 1, offset: 0, adjacentScale: 0.9 }}
        renderWindowSize={11}
        style={{ width, height: width * heightToWidth }}
        onConfigurePanGesture={sidewaysOnly}
        onProgressChange={(progress) => setIndex(((Math.round(progress) % count) + count) % count)}
        renderItem={({ item, index: place }) => (
          <Touchable
            role={place === index ? 'button' : 'none'}
            label={place === index ? Translator.t('a11y.enlargePhoto') : undefined}
            dim={1}
            style={styles.slide}
            onPress={open}
          >
            <Picture decorative source={item.url} contentFit="contain" style={styles.slide} />
          </Touchable>
        )}
      />
      {count > 1 && (
        <View style={styles.counter}>
          <Text color="GREY_700" style={styles.count}>{`${index + 1} / ${count}`}</Text>
        </View>
      )}
      <PlaylistImageModal visible={isOpen} items={items} initialIndex={index} onPressClose={close} />
    </View>
  );
};

const styles = StyleSheet.create({
  // Phones tell the size in which they decoded a picture: in a tiny view its proportions would be lost.
  measured: { position: 'absolute', width: 300, height: 300, opacity: 0, pointerEvents: 'none' },
  slide: { flex: 1, borderRadius: 12, backgroundColor: Color.GREY_50 },
  counter: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 20,
    marginTop: 8,
    borderRadius: 42,
    backgroundColor: Color.GREY_50,
  },
  count: { fontSize: 10 },
});
