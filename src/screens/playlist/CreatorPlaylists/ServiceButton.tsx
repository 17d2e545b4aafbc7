import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { services } from '@/screens/playlist/shared/SocialButton';
import type { InfluencerService } from '@/store/influencers/records';
import { Color } from '@/theme/colors';

const logoColors = { twitter: '#000000', instagram: '#D6297B', youtube: '#FF0000', tiktok: '#25F4EE' };

type Props = { service: InfluencerService; onPress: (service: InfluencerService) => void };

/** One of a creator's accounts. */
export const ServiceButton = ({ service, onPress }: Props) => {
  const { type, accountName } = service;
  const { Icon, name } = services[type];
  const isBlack = type === 'tiktok';
  return (
    <Touchable
      role="link"
      label={`${name} ${accountName}`}
      style={[styles.button, isBlack && styles.black]}
      onPress={() => onPress(service)}
    >
      <Icon style={{ width: 16, color: logoColors[type] }} />
      <Text type="Sys/Caption" color={isBlack ? 'GREY_50' : 'GREY_800'}>
        {accountName}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  black: { borderColor: '#000000', backgroundColor: '#000000' },
});
