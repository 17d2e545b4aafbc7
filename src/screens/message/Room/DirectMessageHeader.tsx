import { View } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

export const DirectMessageHeader = ({ partnerId }: { partnerId: number }) => {
  const partner = useAppSelector(({ entities }) => entities.users[partnerId]);
  return (
    <RowColumn style={styles.bar}>
      <BackButton />
      <RowColumn style={styles.title}>
        <Avatar source={resizeImagePath(partner?.thumbnail, 100)} size={24} />
        <Text role="heading" type="Sys/Headline3" color="GREY_900" numberOfLines={1} style={styles.name}>
          {partner?.displayName || ' '}
        </Text>
      </RowColumn>
      <View style={styles.balance} />
    </RowColumn>
  );
};

const styles = createStyle({
  bar: { height: 44, gap: 8, paddingHorizontal: 16 },
  title: { flex: 1, justifyContent: 'center', gap: 8 },
  name: { flexShrink: 1 },
  balance: { width: 20 },
});
