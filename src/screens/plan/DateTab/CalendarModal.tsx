import { lazy, Suspense } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CloseIcon } from '@/components/icons';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** Its library is larger than the rest of the plan's screen, and few open it. */
const MonthCalendar = lazy(async () => ({ default: (await import('@/components/forms/MonthCalendar')).MonthCalendar }));

/** Shows where in its month a day lies; closed without a date. */
export const CalendarModal = ({ date, onPressClose }: { date?: string; onPressClose: () => void }) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={!!date} onClose={onPressClose}>
      <View style={styles.card}>
        <Suspense fallback={<ActivityIndicator />}>
          <MonthCalendar selected={date} initialDate={date} />
        </Suspense>
        <View style={styles.close}>
          <HeaderButton Icon={CloseIcon} label={Translator.t('general.btn.close')} onPress={onPressClose} />
        </View>
      </View>
    </AnimatedModal>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    card: {
      justifyContent: 'center',
      width: width * 0.9,
      minHeight: 320,
      padding: 12,
      borderRadius: radius.medium,
      backgroundColor: color.GREY_50,
    },
    close: { position: 'absolute', top: 16, right: 16 },
  });
};
