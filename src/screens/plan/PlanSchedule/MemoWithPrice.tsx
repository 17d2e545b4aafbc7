import { CoinIcon, NotesIcon } from '@/components/icons';
import { LinkText, type LinkPattern } from '@/components/LinkText';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { IconRow } from '@/screens/plan/PlanSchedule/IconRow';
import { useAppSelector } from '@/store/hooks';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectCurrency } from '@/store/plan/selectors';
import { createStyle } from '@/theme/theme';
import { formatNumber } from '@/utils/numbers';
import { openUrl } from '@/utils/openUrl';
import { phoneUrl } from '@/utils/urls';

/** Addresses come first, so that digits inside one aren't taken for a phone number. */
const LINKS: LinkPattern[] = [
  {
    // To the next space, or to a mark that would turn its direction and so draw it as another address.
    pattern: /(https?:\/\/[^\s\p{Bidi_Control}]+)/u,
    onPress(value) {
      logEvent('click_memo_url', { value });
      openUrl(value);
    },
  },
  {
    pattern: /(0[\d-]{9,13})/,
    onPress(value) {
      logEvent('click_memo_phone', { value });
      openUrl(phoneUrl(value));
    },
  },
];

export const MemoWithPrice = ({ schedule: { memo, price, currencyId } }: { schedule: ScheduleRecord }) => {
  const currency = useAppSelector((state) => selectCurrency(state, currencyId));
  return (
    <>
      <IconRow Icon={NotesIcon}>
        <LinkText selectable patterns={LINKS} color={memo ? 'GREY_900' : 'GREY_500'} style={styles.memo}>
          {memo || Translator.t('plan.top.schedulePage.noNote')}
        </LinkText>
      </IconRow>
      {!!price && currency && (
        <IconRow Icon={CoinIcon}>
          <Text type="Sys/Body3" color="GREY_900">
            {`${currency.unitSymbol} ${formatNumber(price)} (${currency.unitName})`}
          </Text>
        </IconRow>
      )}
    </>
  );
};

const styles = createStyle({ memo: { fontSize: 13, lineHeight: 20 } });
