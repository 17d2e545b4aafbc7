import { View } from 'react-native';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { ListFollowButton } from '@/screens/share/parts/ListFollowButton';
import type { FollowRequest } from '@/store/share/records';
import { createStyle, useTheme } from '@/theme/theme';

/** Offers to follow back somebody whose request has been answered. */
export const FollowCard = ({ user }: { user: FollowRequest }) => {
  const styles = useStyles();
  const state = user.isRequesting ? 'requestSent' : user.isFollowing ? 'followed' : 'doYouFollow';
  return (
    <RowColumn style={styles.box}>
      <View style={styles.pointer} />
      <Text type="Sys/Caption" color="GREY_900" style={styles.text}>
        {Translator.t(`share.followRequest.${state}`)}
      </Text>
      <ListFollowButton tab="request" user={user} />
    </RowColumn>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    box: { gap: 8, padding: 12, borderRadius: radius.xsmall, borderWidth: 1, borderColor: color.GREY_300 },
    pointer: {
      position: 'absolute',
      top: -6,
      left: 16,
      width: 10,
      height: 10,
      borderTopWidth: 1,
      borderLeftWidth: 1,
      borderColor: color.GREY_300,
      backgroundColor: color.GREY_50,
      transform: [{ rotate: '45deg' }],
    },
    text: { flex: 1 },
  });
};
