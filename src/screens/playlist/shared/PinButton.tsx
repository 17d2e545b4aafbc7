import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { LikeLineIcon, LikePrimaryIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import type { ColorName } from '@/theme/colors';
import { useTheme } from '@/theme/theme';

type Props = Pick<TouchableProps, 'onPress' | 'style'> & {
  pinned: boolean;
  size: number;
  /** The outline's colour while the playlist isn't saved. */
  color: ColorName;
};

/** Shows whether the user has saved a playlist. */
export const PinButton = ({ pinned, size, color, ...props }: Props) => {
  const theme = useTheme();
  const Icon = pinned ? LikePrimaryIcon : LikeLineIcon;
  return (
    <Touchable label={Translator.t('general.btn.save')} selected={pinned} hitSlop={5} {...props}>
      <Icon style={{ width: size, color: theme.color[pinned ? 'CORAL_400' : color] }} />
    </Touchable>
  );
};
