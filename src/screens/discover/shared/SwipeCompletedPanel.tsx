import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ResetIcon, SwipeScreenLineIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { FontType } from '@/theme/fonts';
import { createStyle, useTheme } from '@/theme/theme';
import { VIEWPORT_WIDTH } from '@/utils/constants';

type Props = {
  /** All cards passed, or a search that found nothing. */
  type: 'discovery-swipe-completed' | 'notFound';
  onClickPrimary: () => void;
  onClickSecondary?: () => void;
};

/** Stands where cards would be. */
export const SwipeCompletedPanel = ({ type, onClickPrimary, onClickSecondary }: Props) => {
  const styles = useStyles();
  const isCompleted = type === 'discovery-swipe-completed';
  return (
    <View style={styles.container}>
      <SwipeScreenLineIcon style={styles.icon} />
      <Text type="Sys/Headline2(2nd)" color="GREY_900" textAlign="center">
        {Translator.t(isCompleted ? 'spot.discoverySwipeCompleted.notFoundOrCompleted' : 'search.empty.spotNotFound')}
      </Text>
      {isCompleted ? (
        <>
          <PanelButton onPress={onClickPrimary}>
            {Translator.t('spot.discoverySwipeCompleted.changeDistance')}
          </PanelButton>
          <PanelButton icon={<ResetIcon style={styles.repeat} />} onPress={onClickSecondary}>
            {Translator.t('spot.discoverySwipeCompleted.onceMore')}
          </PanelButton>
          <Text color="GREY_700" style={styles.note}>
            {Translator.t('spot.discoverySwipeCompleted.evaluatedPastTime')}
          </Text>
        </>
      ) : (
        <PanelButton type="Sys/Headline3" onPress={onClickPrimary}>
          {Translator.t('general.btn.goBack')}
        </PanelButton>
      )}
    </View>
  );
};

type PanelButtonProps = { type?: FontType; icon?: ReactNode; onPress?: () => void; children: string };

const PanelButton = ({ type = 'Sys/Headline2(1st)', icon, onPress, children }: PanelButtonProps) => (
  <Touchable style={useStyles().button} onPress={onPress}>
    <Text type={type} color="GREY_50">
      {children}
    </Text>
    {icon}
  </Touchable>
);

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
    icon: { width: 32, height: 32, color: color.GREY_700 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      width: VIEWPORT_WIDTH - 64,
      height: 44,
      borderRadius: radius.small,
      backgroundColor: color.CORAL_400,
    },
    repeat: { width: 20, height: 20, color: color.GREY_50 },
    note: { fontSize: 12 },
  });
};
