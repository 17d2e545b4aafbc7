import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CoffeeIcon, RestaurantIcon, SceneryIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useSeparatedGenres, type Item } from '@/screens/search/shared/useGenres';
import { createStyle, useTheme } from '@/theme/theme';

export const genreLooks = {
  cafe_sweets: { title: 'searchFilter.genreCategory.cafeSweets', Icon: CoffeeIcon, color: 'NAPLES_YELLOW_500' },
  food: { title: 'searchFilter.genreCategory.food', Icon: RestaurantIcon, color: 'CORAL_400' },
  sightseeing: { title: 'searchFilter.genreCategory.tourism', Icon: SceneryIcon, color: 'YELLOW_GREEN_500' },
} as const;

type SectionKey = keyof typeof genreLooks;

export type GenreSectionsProps = {
  /** Empty for all genres. */
  selectedIds: number[];
  onPressAll: () => void;
  onPressItem: (item: Item) => void;
  /** A section's "select all" … */
  onPressAllItem: (ids: number[], section: SectionKey) => void;
  /** … and its "clear". */
  onDeleteGenres: (ids: number[], section: SectionKey) => void;
  style?: StyleProp<ViewStyle>;
};

/** The chip for all genres and the three categories. It keeps 16 points at its sides, into which the chips scroll. */
export const GenreSections = ({ style, ...props }: GenreSectionsProps) => {
  const styles = useStyles();
  const genres = useSeparatedGenres();
  return (
    <View style={[styles.sections, style]}>
      <ChipRow style={styles.inset}>
        <Chip
          label={Translator.t('general.term.allGenre')}
          checked={props.selectedIds.length === 0}
          onPress={props.onPressAll}
        />
      </ChipRow>
      <Section name="cafe_sweets" rows={[genres.cafeSweetItems]} ids={genres.cafeSweetIds} {...props} />
      <View style={styles.line} />
      <Section name="food" rows={genres.foodItems} ids={genres.foodIds} {...props} />
      <View style={styles.line} />
      <Section name="sightseeing" rows={genres.tourismItems} ids={genres.tourismIds} {...props} />
    </View>
  );
};

type SectionProps = GenreSectionsProps & { name: SectionKey; rows: Item[][]; ids: number[] };

const Section = ({ name, rows, ids, selectedIds, onPressItem, onPressAllItem, onDeleteGenres }: SectionProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const { title, Icon, color } = genreLooks[name];
  const isFull = ids.every((id) => selectedIds.includes(id));
  return (
    <View role="group" aria-label={Translator.t(title)} style={styles.section}>
      <RowColumn style={[styles.inset, styles.heading]}>
        <Icon style={{ width: 16, color: theme.color[color] }} />
        <Text type="Sys/Headline3" color={color} style={styles.title}>
          {Translator.t(title)}
        </Text>
        <Touchable hitSlop={12} onPress={() => (isFull ? onDeleteGenres : onPressAllItem)(ids, name)}>
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t(isFull ? 'general.btn.clear' : 'searchFilter.action.selectedAll')}
          </Text>
        </Touchable>
      </RowColumn>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={[styles.inset, styles.section]}>
          {rows
            .filter((row) => row.length > 0)
            .map((row, index) => (
              <ChipRow key={index}>
                {row.map((item) => (
                  <Chip
                    key={item.id}
                    label={item.label}
                    checked={selectedIds.includes(item.id)}
                    onPress={() => onPressItem(item)}
                  />
                ))}
              </ChipRow>
            ))}
        </View>
      </ScrollView>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    sections: { gap: 16 },
    section: { gap: 12 },
    inset: { paddingHorizontal: 16 },
    heading: { gap: 6 },
    title: { flex: 1 },
    line: { height: 1, marginHorizontal: 16, backgroundColor: color.GREY_200 },
  });
};
