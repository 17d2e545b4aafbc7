/*
 * Draws the bar above a user's page, with a way back and a button that opens a menu about this
 * user. `useMenu` takes the id and block state from the record and returns the function that shows
 * the sheet, so the entries are chosen anew whenever the record changes. Editing disables the menu
 * button but not the back button.
 */
import { BackButton } from '@/components/headers/BackButton';
import { HeaderBar, HeaderButton } from '@/components/headers/HeaderBar';
import { DotsVerticalIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useBlockAndReport } from '@/screens/share/shared/useBlockAndReport';
import { useAppDispatch } from '@/store/hooks';
import { reloadFriendLists } from '@/store/share/thunks';
import type { UserRecord } from '@/store/user/records';
import { unblock } from '@/store/user/thunks';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = { user: UserRecord; isEditting?: boolean };

export const UserPageHeader = ({ user, isEditting }: Props) => {
  const showMenu = useMenu(user);
  return (
    <HeaderBar
      titleType="Sys/Headline3"
      left={<BackButton />}
      right={
        <HeaderButton
          Icon={DotsVerticalIcon}
          label={Translator.t('share.label.menuFor', { display_name: user.displayName })}
          disabled={isEditting}
          onPress={showMenu}
        />
      }
    />
  );
};

function useMenu({ id, isBlocking }: UserRecord) {
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const { blockEntry, reportEntry } = useBlockAndReport();
  const [oneAtATime] = useOneAtATime();

  // The guard is held in `useMenu`, outside the sheet, so opening the menu again still meets the
  // same guard.
  const unblockEntry = {
    text: 'ブロックを解除',
    onPress: () =>
      oneAtATime(() => {
        logEvent('unblock_action', { user_id: id });
        return dispatch(unblock(id));
      }),
  };
  // A blocked user gets report and unblock, any other block and report. The block entry also
  // receives a callback that reloads the friend lists.
  return () =>
    askForAction(
      isBlocking
        ? [reportEntry(id), unblockEntry]
        : [blockEntry(id, () => dispatch(reloadFriendLists())), reportEntry(id)],
    );
}
