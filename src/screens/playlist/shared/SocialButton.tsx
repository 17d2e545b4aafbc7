import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { InstagramIcon, LinkIcon, TiktokIcon, TwitterIcon, YoutubeColorIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import type { SocialIconType } from '@/screens/playlist/shared/useSocialAccounts';
import { Color } from '@/theme/colors';

export const services = {
  instagram: { Icon: InstagramIcon, name: 'Instagram' },
  twitter: { Icon: TwitterIcon, name: 'X' },
  tiktok: { Icon: TiktokIcon, name: 'TikTok' },
  youtube: { Icon: YoutubeColorIcon, name: 'YouTube' },
};

type Props = { iconType?: SocialIconType; onPress: () => void; style?: StyleProp<ViewStyle> };

/** The mark beside a name, from `useSocialAccounts`. Nothing for somebody without accounts. */
export const SocialButton = ({ iconType, ...props }: Props) => {
  if (!iconType) return null;
  const { Icon, name } =
    iconType === 'hyperlink' ? { Icon: LinkIcon, name: Translator.t('a11y.socialAccounts') } : services[iconType];
  return (
    <Touchable label={name} hitSlop={8} {...props}>
      <Icon style={{ width: 16, color: Color.GREY_700 }} />
    </Touchable>
  );
};
