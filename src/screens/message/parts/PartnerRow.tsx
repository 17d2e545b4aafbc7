import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { OfficialIcon } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import type { DmRoomInfo } from '@/store/dmRoomInfos/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = Pick<TouchableProps, 'role' | 'selected' | 'onPress' | 'style'> & {
  info: DmRoomInfo;
  /** The latest message, in place of the partner's ID and official mark. */
  showsMessage?: boolean;
  right: ReactNode;
};

export const partnerKey = ({ userId }: DmRoomInfo) => userId;

/** One partner in any of the lists; the whole row is pressed. */
export const PartnerRow = ({ info, showsMessage, right, style, ...press }: Props) => (
  <Touchable testID="PartnerRow" style={[styles.row, style]} {...press}>
    <Avatar source={resizeImagePath(info.userThumbnail, 200)} size={56} />
    <View style={styles.texts}>
      <RowColumn style={styles.nameLine}>
        <Text color="GREY_900" numberOfLines={1} style={styles.name}>
          {info.userDisplayName}
        </Text>
        {info.userIsAmbassador && !showsMessage && <OfficialIcon style={styles.official} />}
      </RowColumn>
      <Text color="GREY_700" numberOfLines={showsMessage ? 2 : 1} style={styles.detail}>
        {showsMessage ? info.latestMessage : `ID: ${info.userExternalId}`}
      </Text>
    </View>
    {right}
  </Touchable>
);

const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
  nameLine: { gap: 4 },
  name: { flexShrink: 1, fontSize: 13, fontWeight: 'bold' },
  official: { width: 12, flexShrink: 0, color: Color.ORIENTAL_BLUE_500 },
  detail: { fontSize: 12, lineHeight: 16 },
});
