import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { MorePhotos } from '@/screens/spot/shared/MorePhotos';
import { PhotoCredit } from '@/screens/spot/shared/PhotoCredit';
import type { Tile } from '@/screens/spot/shared/tiles';
import type { SpotImage } from '@/store/spots/records';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  image: Tile<SpotImage>;
  isCurrent: boolean;
  onPressLeft: () => void;
  onPressRight: () => void;
  onOpenImageModal: () => void;
  onPressCredit: () => void;
  onPressShowMore: () => void;
};

export const Slide = ({ image, isCurrent, ...on }: Props) => {
  const styles = useStyles();
  // In the browser the focus would pull a slide into view that the carousel keeps outside.
  const tabIndex = isCurrent ? 0 : -1;
  const areas = [
    { label: Translator.t('a11y.previousPhoto'), style: styles.side, onPress: on.onPressLeft },
    { label: Translator.t('a11y.enlargePhoto'), style: styles.middle, onPress: on.onOpenImageModal },
    { label: Translator.t('a11y.nextPhoto'), style: styles.side, onPress: on.onPressRight },
  ];
  return (
    <View aria-hidden={!isCurrent} style={styles.slide}>
      <Picture
        decorative
        source={image.heroImage}
        contentFit="cover"
        blurRadius={image.isShowMore ? 5 : 0}
        style={styles.photo}
      />
      <View style={styles.areas}>
        {areas.map(({ label, ...area }) => (
          <Touchable key={label} label={label} tabIndex={tabIndex} {...area} />
        ))}
      </View>
      {image.isShowMore && <MorePhotos opacity={0.5} withArrow tabIndex={tabIndex} onPress={on.onPressShowMore} />}
      {!image.isShowMore && !!image.creditName && !!image.creditUrl && (
        <PhotoCredit name={image.creditName} tabIndex={tabIndex} style={styles.credit} onPress={on.onPressCredit} />
      )}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    slide: { width, height: '100%', backgroundColor: color.GREY_100 },
    photo: { width: '100%', height: '100%' },
    areas: { position: 'absolute', top: 0, flexDirection: 'row', width, height: width - 50 },
    side: { width: '30%' },
    middle: { width: '40%' },
    credit: { position: 'absolute', top: 12, right: 12 },
  });
};
