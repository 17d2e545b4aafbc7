import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { DirectMessageIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { contentsOfSpots } from '@/store/messages/records';
import { sendToPartner, showSendFailure } from '@/store/messages/thunks';
import { endSelectionOf } from '@/store/savedSpots/thunks';
import type { AppThunk } from '@/store/store';
import { selectHolder, selection } from '@/store/ui/userPage/selectors';
import type { UserRecord } from '@/store/user/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** In the tab bar's place while spots are being chosen. */
export const UserPageSubmitButton = ({ user }: { user: UserRecord }) => {
  const dispatch = useAppDispatch();
  const isEmpty = useAppSelector((state) => selection.select(state).checkedItems.length === 0);
  const [oneAtATime, sending] = useOneAtATime();
  const disabled = isEmpty || sending;
  const { bottom } = useSafeAreaInsets();
  const Icon = sending ? BusyIcon : DirectMessageIcon;
  return (
    <Touchable
      disabled={disabled}
      style={[styles.bar, disabled && styles.disabled, { height: 48 + bottom, paddingBottom: bottom }]}
      onPress={() => oneAtATime(() => dispatch(sendCheckedItems(user)))}
    >
      <Icon style={styles.icon} />
      <Text type="Sys/Headline2(1st)" color="GREY_50">
        メッセージで送る
      </Text>
    </Touchable>
  );
};

const sendCheckedItems =
  (partner: UserRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const holder = selectHolder(getState());
    const items = selection.select(getState()).checkedItems;
    if ((await dispatch(sendToPartner(partner, contentsOfSpots(items)))) !== 'sent') return showSendFailure();
    AlertHelper.show('info', Translator.t('spot.sendDm.messageHasBeenSent'));
    // By now the user may be choosing on somebody else's page.
    if (selectHolder(getState()) === holder) dispatch(endSelectionOf(selection, items));
  };

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: Color.CORAL_400,
  },
  disabled: { backgroundColor: Color.GREY_400 },
  icon: { width: 20, color: Color.GREY_50 },
});
