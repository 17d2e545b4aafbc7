import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BookIcon, LocationAndMapIcon, SearchLineIcon, TrainIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip } from '@/screens/search/shared/Chip';
import type { PlaceRow, SuggestRow } from '@/store/ui/searchSuggest/selectors';
import { createStyle, useTheme } from '@/theme/theme';

const icons = {
  region: SearchLineIcon,
  area: SearchLineIcon,
  station: TrainIcon,
  qorvan: TrainIcon,
  spot: LocationAndMapIcon,
  playlist: BookIcon,
};

export type SuggestPresses = {
  onPress: (row: SuggestRow) => void;
  /** With it, the rows of places have a button that shows them on the map. */
  onPressMap?: (row: PlaceRow) => void;
};

/** One suggestion: a prefecture, an area, a station, a spot or a playlist. */
export const SuggestCard = ({ row, onPress, onPressMap }: SuggestPresses & { row: SuggestRow }) => (
  <SuggestLine
    type={row.type}
    title={(row.type === 'spot' && row.closed ? Translator.t('general.term.closedBadge') : '') + row.title}
    detail={row.detail}
    onPress={() => onPress(row)}
  >
    {onPressMap && 'regionId' in row && (
      <Chip label={Translator.t('general.term.map')} onPress={() => onPressMap(row)} />
    )}
  </SuggestLine>
);

type LineProps = {
  type: SuggestRow['type'];
  title: string;
  detail?: string;
  onPress: () => void;
  children?: ReactNode;
};

/** How any suggestion looks. Its children stand at the right end. */
export const SuggestLine = ({ type, title, detail, onPress, children }: LineProps) => {
  const styles = useStyles();
  const Icon = icons[type];
  return (
    <RowColumn style={styles.card}>
      <Touchable style={styles.main} onPress={onPress}>
        <View style={styles.circle}>
          <Icon style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <Text type="Sys/Body3" color="GREY_900" numberOfLines={2}>
            {title}
          </Text>
          {!!detail && (
            <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
              {detail}
            </Text>
          )}
        </View>
      </Touchable>
      {children}
    </RowColumn>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    card: { gap: 8, paddingRight: 16 },
    main: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 56,
      paddingVertical: 8,
      paddingLeft: 16,
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: color.GREY_100,
    },
    icon: { width: 16, color: color.GREY_700 },
    texts: { flex: 1 },
  });
};
