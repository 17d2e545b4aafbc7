import { useRoute } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { AccountIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Chip } from '@/screens/search/shared/Chip';
import { Color } from '@/theme/colors';

/** Leads to the featured creators. */
export const CreatorChip = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  return (
    <Chip
      label={Translator.t('influencers.influencer')}
      leftIcon={<AccountIcon style={{ width: 14, color: Color.GREY_800 }} />}
      style={style}
      onPress={() => {
        logEvent('click_influencer', { screen });
        navigation.navigate('app/search/influencers/main');
      }}
    />
  );
};
