import { View, type StyleProp, type ViewStyle } from 'react-native';
import { BanCircleIcon, LockIcon } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { ShareType } from '@/store/user/records';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = {
  /** The address without a size. */
  userThumbnail: string;
  /** Without one there is no badge. */
  shareType?: ShareType;
  style?: StyleProp<ViewStyle>;
};

const badges = {
  [ShareType.onlyFriend]: { Icon: LockIcon, color: 'NAPLES_YELLOW_700', ground: 'NAPLES_YELLOW_25' },
  [ShareType.private]: { Icon: BanCircleIcon, color: 'GREY_700', ground: 'GREY_100' },
} as const;

/** A user's picture, with a badge for an account that isn't open to everyone. */
export const ShareUserIcon = ({ userThumbnail, shareType, style }: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  const badge = (shareType === ShareType.onlyFriend || shareType === ShareType.private) && badges[shareType];
  return (
    <View style={style}>
      <Avatar source={resizeImagePath(userThumbnail, 200)} size={44} />
      {badge && (
        <View style={[styles.badge, { backgroundColor: color[badge.ground] }]}>
          <badge.Icon style={{ width: 9, color: color[badge.color] }} />
        </View>
      )}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    badge: {
      position: 'absolute',
      right: -2,
      bottom: -2,
      padding: 2,
      borderRadius: 10,
      borderWidth: 1.5,
      borderColor: color.GREY_50,
    },
  });
};
