import { lazy, Suspense } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CloseIcon } from '@/components/icons';
import { Dialog } from '@/components/overlays/Dialog';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

/** Loaded on demand: react-native-calendars is larger than the rest of the plan's screen, and few open it. */
const MonthCalendar = lazy(async () => ({ default: (await import('@/components/forms/MonthCalendar')).MonthCalendar }));

/** Shows where in its month a day lies; closed without a date. */
export const CalendarModal = ({ date, onPressClose }: { date?: string; onPressClose: () => void }) => {
  return (
    <Dialog visible={!!date} onClose={onPressClose} share={0.9} style={styles.card}>
      <Suspense fallback={<ActivityIndicator />}>
        <MonthCalendar selected={date} initialDate={date} />
      </Suspense>
      <View style={styles.close}>
        <HeaderButton Icon={CloseIcon} label={Translator.t('general.btn.close')} onPress={onPressClose} />
      </View>
    </Dialog>
  );
};

const styles = createStyle({
  card: { justifyContent: 'center', minHeight: 320, padding: 12 },
  close: { position: 'absolute', top: 16, right: 16 },
});
