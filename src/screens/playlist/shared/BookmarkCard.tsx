import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Avatar } from '@/components/pictures/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { PinButton } from '@/screens/playlist/shared/PinButton';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

export type BookmarkCardProps = {
  item: PlaylistCardItem;
  /** While false the cover isn't asked for. */
  ready?: boolean;
  onPress: (item: PlaylistCardItem) => void;
  /** With it the card names its author. It gets the presses on the footer of a creator's playlist. */
  onPressAuthor?: (item: PlaylistCardItem) => void;
  /** With it the saved mark stands beside the author. */
  onPressPin?: (item: PlaylistCardItem) => Promise<unknown>;
  /** A line above the title. */
  renderLead?: (item: PlaylistCardItem) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A playlist, as wide as the room that it is given. */
export const BookmarkCard = ({
  item,
  ready = true,
  onPress,
  onPressAuthor,
  onPressPin,
  ...props
}: BookmarkCardProps) => {
  const { fontScale } = useAppSize();
  const onPressFooter = (item.isInfluencer && onPressAuthor) || onPress;
  return (
    <View testID="playlist-card" style={[styles.card, props.style]}>
      <Touchable label={item.title} onPress={() => onPress(item)}>
        <Picture decorative source={ready ? item.thumbnail : undefined} style={styles.cover} />
      </Touchable>
      <Touchable
        // A footer that only repeats the cover's press is hidden from screen readers.
        role={onPressFooter === onPress ? 'none' : 'button'}
        label={onPressFooter === onPress ? undefined : item.authorName}
        style={onPressAuthor ? styles.footer : styles.titleOnly}
        onPress={() => onPressFooter(item)}
      >
        {props.renderLead?.(item)}
        <View style={{ height: 34 * fontScale }}>
          <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={2}>
            {item.title}
          </Text>
        </View>
        {onPressAuthor && (
          <RowColumn style={[styles.author, onPressPin && styles.besidePin]}>
            {!!item.authorId && <Avatar source={item.authorThumbnail} size={20} />}
            <Text type="Sys/Caption" color="GREY_700" numberOfLines={1} style={styles.name}>
              {item.authorName}
            </Text>
          </RowColumn>
        )}
      </Touchable>
      {onPressPin && (
        <PinButton
          pinned={item.isPinned}
          size={20}
          color="GREY_600"
          style={styles.pin}
          onPress={() => onPressPin(item)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: Color.GREY_50 },
  cover: { width: '100%', aspectRatio: 1, backgroundColor: Color.GREY_200 },
  footer: { gap: 8, paddingTop: 10, paddingHorizontal: 12, paddingBottom: 14 },
  titleOnly: { paddingTop: 10, paddingHorizontal: 12, paddingBottom: 8 },
  author: { gap: 8, minHeight: 20 },
  besidePin: { marginRight: 24 },
  name: { flex: 1 },
  pin: { position: 'absolute', right: 12, bottom: 14 },
});
