import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Overview } from '@/screens/spot/shared/SpotDetailContent/Overview';
import { selectActiveResult } from '@/store/discovery/selectors';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';

type Props = { spotId: number; imageIndex?: number };

/** What the deck's card has told of a spot already, where its page will show it once the rest has arrived. */
export const KnownSpot = ({ spotId, imageIndex = 0 }: Props) => {
  const card = useAppSelector((state) => selectActiveResult(state).items.find(({ id }) => id === spotId));
  const region = useAppSelector(({ entities }) => card && entities.regions[card.region_id]);
  const genre = useAppSelector(({ entities }) => card && entities.genres[card.genre_id]);
  if (!card) return null;
  const { name, latitude, longitude, images } = card;
  return (
    <>
      <Picture decorative source={images[imageIndex]?.hero_image} contentFit="cover" style={styles.photo} />
      <View style={[styles.overview, images.length > 1 && styles.belowDots]}>
        <Overview
          spot={{
            id: spotId,
            name,
            nameEng: '',
            latitude,
            longitude,
            region: { name: region?.name ?? '' },
            genres: genre ? [genre] : [],
            rating: card.gm_rating || undefined,
            area: card.area_id ? { id: card.area_id } : undefined,
            station: card.station_id ? { id: card.station_id } : undefined,
            priceDay: card.price_day ?? '',
            priceNight: card.price_night ?? '',
            priceOption: card.price_option ?? undefined,
          }}
        />
      </View>
    </>
  );
};

const styles = createStyle({
  photo: { width: '100%', aspectRatio: 0.928 },
  overview: { margin: 20 },
  belowDots: { marginTop: 34 },
});
