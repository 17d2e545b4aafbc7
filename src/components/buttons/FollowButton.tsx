/*
 * Shows how the user stands towards another account and passes presses on to the parent. Two flags
 * are reduced to one state, which chooses the label and whether the pill is filled. The same
 * module words the question asked before unfollowing, for the parent to show.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { ShareType } from '@/store/user/records';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  shareType: ShareType;
  isFollowing: boolean;
  isRequesting: boolean;
  disabled?: boolean;
  /** A spinner stands in place of the text. */
  busy?: boolean;
  /** The parent decides whether a press follows or unfollows. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const FollowButton = ({ shareType, isFollowing, isRequesting, disabled, busy, onPress, style }: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  // Private sharing has no button at all. The return stands after the hooks, because React needs
  // them called in the same order at each render.
  if (shareType === ShareType.private) return null;

  // A pending request wins over `isFollowing`. The state's name is also the last part of the
  // translation key, so renaming one means renaming the other.
  const state = isRequesting ? 'requesting' : isFollowing ? 'following' : 'follow';
  const filled = state === 'follow';
  const text = Translator.t(`general.term.${state}`);
  // While busy the text turns transparent but stays in the layout, so the pill keeps its width
  // under the spinner. `busy` alone doesn't block presses; `disabled` or a pending request does.
  return (
    <Touchable
      disabled={disabled || isRequesting}
      style={[styles.pill, filled && styles.filled, style]}
      onPress={() => onPress()}
    >
      <Text
        type="Sys/Caption-Emphasis"
        color={filled ? 'GREY_50' : 'GREY_800'}
        numberOfLines={1}
        style={busy && styles.covered}
        {...shrinkToFit(text)}
      >
        {text}
      </Text>
      {busy && <Spinner size={16} color={filled ? color.GREY_50 : color.GREY_700} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
};

/** The title of the question before unfollowing. Two who follow each other also lose their messages by it. */
export const unfollowMessage = (mutual: boolean, displayName?: string | null) =>
  Translator.t(mutual ? 'share.text.confirmUnfollowWithMsg' : 'share.text.confirmUnfollow', {
    display_name: displayName ?? '',
  });

/**
 * The radius is half the minimum height of 30, which makes the ends round. `filled` is applied
 * after `pill` and replaces its border colour.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    pill: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 30,
      paddingHorizontal: 12,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: color.GREY_400,
    },
    covered: { opacity: 0 },
    filled: { borderColor: color.CORAL_400, backgroundColor: color.CORAL_400 },
  });
};
