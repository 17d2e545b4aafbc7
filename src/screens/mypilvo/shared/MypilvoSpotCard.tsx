import { View } from 'react-native';
import { LightSpotModelTypeEnum } from '@/api/enums';
import { MenuTouchable } from '@/components/buttons/MenuTouchable';
import { StarIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { CardCheckCircle } from '@/screens/mypilvo/shared/CardCheckCircle';
import { PinMark } from '@/screens/mypilvo/shared/PinMark';
import type { LightSpot } from '@/store/savedSpots/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

export type MypilvoSpotCardProps = {
  item: LightSpot;
  onPressCard: (item: LightSpot) => void;
  /** With these a long press opens a menu that offers the one which fits the item. */
  onPressPinned?: (item: LightSpot) => void;
  onPressUnpinned?: (item: LightSpot) => void;
  isEditing?: boolean;
  checked?: boolean;
  /** While false no picture is fetched. */
  ready?: boolean;
  disabled?: boolean;
};

const menuEntries = {
  pin: { id: 'pinned', title: 'general.term.pin', symbol: 'pin.fill', drawable: 'pointer_alias' },
  unpin: { id: 'unpinned', title: 'general.term.unpin', symbol: 'pin', drawable: 'pointer_alias' },
} as const;

/** A saved spot in a grid; as wide as its cell. */
export const MypilvoSpotCard = (props: MypilvoSpotCardProps) => {
  const { item, onPressCard, isEditing, checked = false, ready = true, disabled } = props;
  const onChoose = item.pinned ? props.onPressUnpinned : props.onPressPinned;
  const entry = menuEntries[item.pinned ? 'unpin' : 'pin'];

  return (
    <MenuTouchable
      testID="MypilvoSpotCard"
      role={isEditing ? 'checkbox' : 'button'}
      selected={isEditing ? checked : undefined}
      disabled={disabled}
      style={styles.card}
      onPress={() => onPressCard(item)}
      menu={onChoose && [{ ...entry, title: Translator.t(entry.title), onPress: () => onChoose(item) }]}
    >
      <View>
        <Picture decorative source={pictureOf(item, ready)} style={styles.picture} />
        {item.pinned && <PinMark />}
        {item.status === 'visited' && (
          <View style={styles.rating}>
            <StarIcon style={styles.star} />
            <Text style={styles.rate}>{item.reviewRate > 0 ? item.reviewRate : '？'}</Text>
          </View>
        )}
        {isEditing && <CardCheckCircle checked={checked} style={styles.check} />}
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {item.regionName ? `${item.regionName}/${item.name}` : item.name}
      </Text>
    </MenuTouchable>
  );
};

function pictureOf({ heroImage, modelType }: LightSpot, ready: boolean) {
  if (!heroImage && modelType === LightSpotModelTypeEnum.Spot) return DUMMY_IMAGE;
  return ready ? resizeImagePath(heroImage, 200) : undefined;
}

const styles = createStyle({
  card: { aspectRatio: 116 / 133 },
  picture: { aspectRatio: 1, borderRadius: 5, backgroundColor: Color.GREY_200 },
  rating: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 16,
    paddingHorizontal: 5,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  star: { width: 12, color: Color.WHITE },
  rate: { fontSize: 11, lineHeight: 16, color: Color.WHITE },
  check: { position: 'absolute', right: 6, bottom: 6 },
  title: { marginTop: 2, fontSize: 10, lineHeight: 14, flexShrink: 0, color: Color.GREY_900 },
});
