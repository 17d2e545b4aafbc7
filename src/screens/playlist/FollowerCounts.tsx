import { StyleSheet } from 'react-native';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { services as marks } from '@/screens/playlist/shared/SocialButton';
import { useAppSelector } from '@/store/hooks';
import type { InfluencerService } from '@/store/influencers/records';
import { Color } from '@/theme/colors';
import { formatFollowerCount } from '@/utils/numbers';

/** Each service's mark, with the number of followers where that is known. */
export const FollowerCounts = ({ services }: { services: InfluencerService[] }) => {
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  return (
    <RowColumn style={styles.line}>
      {services.map(({ type, followerCount }) => {
        const { Icon } = marks[type];
        return (
          <RowColumn key={type} style={styles.service}>
            <Icon style={styles.icon} />
            <Text type="Sys/Caption2" color="GREY_700">
              {followerCount !== undefined && formatFollowerCount(locale, followerCount)}
            </Text>
          </RowColumn>
        );
      })}
    </RowColumn>
  );
};

const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', columnGap: 8, minHeight: 13 },
  service: { gap: 2 },
  icon: { width: 12, color: Color.GREY_700 },
});
