import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { OfficialIcon } from '@/components/icons';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { ShareUserIcon } from '@/screens/share/shared/ShareUserIcon';
import type { ShareType } from '@/store/user/records';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  user: { userName: string; externalId: string; userThumbnail: string; shareType?: ShareType; isAmbassodor?: boolean };
  /** In place of the picture with its sharing badge. */
  picture?: ReactNode;
  /** Under the ID. */
  marks?: ReactNode;
  /** Counters and buttons at the row's end. */
  right?: ReactNode;
  /** Under the row, inside the card. */
  children?: ReactNode;
  onPress: () => void;
  /** What it was pressed for is under way. */
  busy: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The card of one user in a list of people. */
export const UserRow = ({ user, picture, marks, right, children, onPress, busy, style }: Props) => {
  const styles = useStyles();
  return (
    // A button can't hold buttons: the card only catches taps, and keyboards and screen readers get the inner one.
    <Touchable testID="UserRow" role="none" style={[styles.card, style]} onPress={onPress}>
      <RowColumn style={styles.row}>
        <Touchable style={styles.user} onPress={onPress}>
          {picture ?? <ShareUserIcon userThumbnail={user.userThumbnail} shareType={user.shareType} />}
          <View style={styles.texts}>
            <RowColumn style={styles.nameLine}>
              <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1} style={styles.name}>
                {user.userName}
              </Text>
              {user.isAmbassodor && <OfficialIcon style={styles.official} />}
            </RowColumn>
            <Text type="Sys/Caption2" color="GREY_700" numberOfLines={1}>
              ID: {user.externalId}
            </Text>
            {marks}
          </View>
        </Touchable>
        {right}
      </RowColumn>
      {children}
      <LoadingOverlay visible={busy} />
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    card: { gap: 12, padding: 16, borderRadius: radius.small, overflow: 'hidden', backgroundColor: color.GREY_50 },
    row: { gap: 8 },
    user: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
    texts: { flex: 1, gap: 2 },
    nameLine: { gap: 4 },
    name: { flexShrink: 1 },
    official: { width: 12, flexShrink: 0, color: color.ORIENTAL_BLUE_500 },
  });
};
