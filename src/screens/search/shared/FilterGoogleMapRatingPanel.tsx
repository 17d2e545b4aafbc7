import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { GoogleMapIcon, StarIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
import { ratingLabel } from '@/store/filter/labels';
import { Color } from '@/theme/colors';

const options: GoogleMapRating[] = [undefined, 3.5, 4];

type Props = {
  googleMapRating: GoogleMapRating;
  onPressGoogleMapRating: (option: { label: string; value: GoogleMapRating }) => void;
  style?: StyleProp<ViewStyle>;
};

export const FilterGoogleMapRatingPanel = ({ googleMapRating, onPressGoogleMapRating, style }: Props) => (
  <FilterPanel
    title={Translator.t('spot.main.rating')}
    style={style}
    aside={
      <RowColumn style={styles.source}>
        <GoogleMapIcon style={styles.sourceIcon} />
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('general.term.app.googleMap')}
        </Text>
      </RowColumn>
    }
  >
    <ChipRow wrap>
      {options.map((value) => {
        const label = ratingLabel(value) ?? Translator.t('general.term.all');
        const checked = googleMapRating === value;
        return (
          <Chip
            key={label}
            role="radio"
            label={label}
            checked={checked}
            rightIcon={value && <StarIcon style={[styles.star, checked && styles.checkedStar]} />}
            onPress={() => onPressGoogleMapRating({ label, value })}
          />
        );
      })}
    </ChipRow>
  </FilterPanel>
);

const styles = StyleSheet.create({
  source: { gap: 4 },
  sourceIcon: { width: 12, color: Color.GREY_700 },
  star: { width: 12, color: Color.NAPLES_YELLOW_500 },
  checkedStar: { color: Color.GREY_50 },
});
