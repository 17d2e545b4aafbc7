import { Fragment } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { genreLooks } from '@/screens/search/shared/GenreSections';
import { useGenres } from '@/screens/search/shared/useGenres';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  selectedId?: number | null;
  /** Without an id for "other / I don't know". */
  onPressGenre: (genreId?: number) => void;
};

/** One genre out of the three categories, or none. */
export const SingleGenreSelectPanel = ({ selectedId, onPressGenre }: Props) => {
  const { cafeSweetItems, foodItems, tourismItems } = useGenres();
  const sections = [
    { ...genreLooks.cafe_sweets, items: cafeSweetItems },
    { ...genreLooks.food, items: foodItems },
    { ...genreLooks.sightseeing, items: tourismItems },
  ];
  return (
    <View style={styles.panel}>
      {sections.map(({ title, Icon, color, items }, index) => (
        <Fragment key={title}>
          {index > 0 && <View style={styles.line} />}
          <RowColumn style={styles.heading}>
            <Icon style={{ width: 16, color: Color[color] }} />
            <Text role="heading" type="Sys/Headline3" color={color}>
              {Translator.t(title)}
            </Text>
          </RowColumn>
          <ChipRow wrap>
            {items.map(({ id, label }) => (
              <Chip key={id} role="radio" label={label} checked={id === selectedId} onPress={() => onPressGenre(id)} />
            ))}
          </ChipRow>
        </Fragment>
      ))}
      <Touchable style={styles.other} onPress={() => onPressGenre()}>
        <Text type="Sys/Body3" color="GREY_700">
          {Translator.t('addIgspot.genre.other')}
        </Text>
      </Touchable>
    </View>
  );
};

const styles = createStyle({
  panel: { gap: 12 },
  heading: { gap: 6 },
  line: { height: 1, marginVertical: 4, backgroundColor: Color.GREY_300 },
  other: { alignSelf: 'center', padding: 16 },
});
