import { BusyIcon } from '@/components/BusyIcon';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { LikeLineIcon, LikePrimaryIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import type { ColorName } from '@/theme/colors';
import { useTheme } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = Pick<TouchableProps, 'style'> & {
  pinned: boolean;
  size: number;
  /** The outline's colour while the playlist isn't saved. */
  color: ColorName;
  onPress: () => Promise<unknown>;
};

/** Shows whether the user has saved a playlist. */
export const PinButton = ({ pinned, size, color, style, onPress }: Props) => {
  const theme = useTheme();
  const [oneAtATime, busy] = useOneAtATime();
  const Icon = busy ? BusyIcon : pinned ? LikePrimaryIcon : LikeLineIcon;
  return (
    <Touchable
      label={Translator.t('general.btn.save')}
      selected={pinned}
      hitSlop={5}
      style={style}
      onPress={() => oneAtATime(onPress)}
    >
      <Icon style={{ width: size, color: theme.color[pinned ? 'CORAL_400' : color] }} />
    </Touchable>
  );
};
