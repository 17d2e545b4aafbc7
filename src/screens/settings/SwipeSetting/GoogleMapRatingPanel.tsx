import { StyleSheet, View } from 'react-native';
import { StarIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
import { ratingLabel } from '@/store/filter/labels';
import { Color } from '@/theme/colors';

const ROWS: GoogleMapRating[][] = [[undefined], [3.5, 4]];

type Props = { googleMapRating: GoogleMapRating; onPressGoogleMapRating: (value: GoogleMapRating) => void };

export const GoogleMapRatingPanel = ({ googleMapRating, onPressGoogleMapRating }: Props) => (
  <RowGroup role="radiogroup" aria-label={Translator.t('spot.main.rating')}>
    <View style={styles.panel}>
      {ROWS.map((row, index) => (
        <ChipRow key={index}>
          {row.map((value) => {
            const checked = value === googleMapRating;
            const color = checked ? Color.GREY_50 : Color.NAPLES_YELLOW_500;
            return (
              <Chip
                key={value ?? 0}
                role="radio"
                label={ratingLabel(value) ?? Translator.t('searchFilter.googlemapRating.label')}
                checked={checked}
                rightIcon={value && <StarIcon style={{ width: 10, color }} />}
                onPress={() => onPressGoogleMapRating(value)}
              />
            );
          })}
        </ChipRow>
      ))}
    </View>
  </RowGroup>
);

const styles = StyleSheet.create({ panel: { gap: 16, padding: 16 } });
