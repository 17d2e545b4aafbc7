import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ResetIcon, SwipeScreenLineIcon } from '@/components/icons';
import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import type { FontType } from '@/theme/fonts';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  /** All cards passed, cards that couldn't be fetched, or a search that found nothing. */
  type: keyof typeof messages;
  /** What the secondary button has started is still running. */
  busy?: boolean;
  onClickPrimary: () => void;
  /** Tries again. */
  onClickSecondary?: () => void;
};

const messages = {
  'discovery-swipe-completed': 'spot.discoverySwipeCompleted.notFoundOrCompleted',
  loadFailed: 'reload.loadFailed',
  notFound: 'search.empty.spotNotFound',
} as const;

/** Stands where cards would be. */
export const SwipeCompletedPanel = ({ type, busy, onClickPrimary, onClickSecondary }: Props) => {
  const styles = useStyles();
  const retryButton = (text: MessageKey) => (
    <PanelButton
      busy={busy}
      icon={busy ? <ActivityIndicator color={styles.repeat.color} /> : <ResetIcon style={styles.repeat} />}
      onPress={onClickSecondary}
    >
      {Translator.t(text)}
    </PanelButton>
  );
  return (
    <View style={styles.container}>
      <SwipeScreenLineIcon style={styles.icon} />
      <SpokenText type="Sys/Headline2(2nd)" color="GREY_900" textAlign="center">
        {Translator.t(messages[type])}
      </SpokenText>
      {type === 'discovery-swipe-completed' && (
        <>
          <PanelButton onPress={onClickPrimary}>
            {Translator.t('spot.discoverySwipeCompleted.changeDistance')}
          </PanelButton>
          {retryButton('spot.discoverySwipeCompleted.onceMore')}
          <Text color="GREY_700" textAlign="center" style={styles.note}>
            {Translator.t('spot.discoverySwipeCompleted.evaluatedPastTime')}
          </Text>
        </>
      )}
      {type === 'loadFailed' && retryButton('reload.retry')}
      {type === 'notFound' && (
        <PanelButton type="Sys/Headline3" onPress={onClickPrimary}>
          {Translator.t('general.btn.goBack')}
        </PanelButton>
      )}
    </View>
  );
};

type PanelButtonProps = { type?: FontType; icon?: ReactNode; busy?: boolean; onPress?: () => void; children: string };

const PanelButton = ({ type = 'Sys/Headline2(1st)', icon, busy, onPress, children }: PanelButtonProps) => (
  <Touchable aria-busy={busy} style={useStyles().button} onPress={onPress}>
    <Text type={type} color="GREY_50">
      {children}
    </Text>
    {icon}
  </Touchable>
);

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
    icon: { width: 32, height: 32, color: color.GREY_700 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      alignSelf: 'stretch',
      height: 44,
      borderRadius: radius.small,
      backgroundColor: color.CORAL_400,
    },
    repeat: { width: 20, height: 20, color: color.GREY_50 },
    note: { fontSize: 12 },
  });
};
