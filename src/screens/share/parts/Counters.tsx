/*
 * Draws two small figures side by side, each an icon with a shortened count, and presents them to
 * screen readers as one labelled image. The flags choose the colours and the counts only the text.
 */
import { View } from 'react-native';
import { FootIcon, LikePrimaryIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { formatCount } from '@/screens/share/parts/formatCount';
import { createStyle, useTheme } from '@/theme/theme';

/**
 * A missing count is written as an empty text beside its icon; it is not taken for 0.
 */
type Props = { likeCount?: number; visitedCount?: number; isUpdatedLike?: boolean; isUpdatedVisited?: boolean };

/** How many spots a user wants to go to and has visited. A count that has grown is coloured. */
export const Counters = ({ likeCount, visitedCount, isUpdatedLike, isUpdatedVisited }: Props) => {
  const { color } = useTheme();
  const like = isUpdatedLike ? 'CORAL_400' : 'GREY_500';
  const visited = isUpdatedVisited ? 'NAPLES_YELLOW_500' : 'GREY_500';
  // Uses the counts in full: 12,500 is read out as such, though the card shows 1.3万. `??` keeps a
  // 0, which `||` would drop.
  const label = `${Translator.t('general.term.wantToGo')} ${likeCount ?? ''}, ${Translator.t('general.term.visited')} ${visitedCount ?? ''}`;
  return (
    <View accessible role="img" aria-label={label} style={styles.counters}>
      <LikePrimaryIcon style={{ width: 14, color: color[isUpdatedLike ? like : 'GREY_400'] }} />
      <Text type="Sys/Caption-Emphasis" color={like}>
        {formatCount(likeCount)}
      </Text>
      <FootIcon style={{ width: 14, marginLeft: 6, color: color[visited] }} />
      <Text type="Sys/Caption-Emphasis" color={visited}>
        {formatCount(visitedCount)}
      </Text>
    </View>
  );
};

const styles = createStyle({ counters: { flexDirection: 'row', alignItems: 'center', gap: 3 } });
