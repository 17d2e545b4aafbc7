import { View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CloseIcon } from '@/components/icons';
import { ListNotice } from '@/components/lists/PagedList';
import { Dialog } from '@/components/overlays/Dialog';
import { Translator } from '@/i18n/Translator';
import { lazyPart } from '@/platform/lazyPart';
import { createStyle } from '@/theme/theme';

/** Loaded on demand: react-native-calendars is larger than the rest of the plan's screen, and few open it. */
const MonthCalendar = lazyPart(
  async () => (await import('@/components/forms/MonthCalendar')).MonthCalendar,
  ListNotice,
);

/** Shows where in its month a day lies; closed without a date. */
export const CalendarModal = ({ date, onPressClose }: { date?: string; onPressClose: () => void }) => {
  return (
    <Dialog visible={!!date} onClose={onPressClose} share={0.9} style={styles.card}>
      <MonthCalendar selected={date} initialDate={date} />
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
