import { View } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Avatar } from '@/screens/message/parts/Avatar';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';

export const DirectMessageHeader = ({ partnerId }: { partnerId: number }) => {
  const partner = useAppSelector(({ entities }) => entities.users[partnerId]);
  return (
    <RowColumn style={styles.bar}>
      <BackButton />
      <RowColumn style={styles.title}>
        <Avatar thumbnail={partner?.thumbnail} size={24} pixels={100} />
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
