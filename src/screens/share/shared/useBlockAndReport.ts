import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAskReportReason } from '@/screens/share/shared/useAskReportReason';
import { useAppDispatch } from '@/store/hooks';
import { block, report } from '@/store/user/thunks';

/** The two entries of a menu about another user. Each asks once more in a sheet of its own, sends, and tells a failure. */
export const useBlockAndReport = () => {
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const askReason = useAskReportReason();

  return {
    blockEntry: (userId: number, onBlocked?: () => void) => {
      const entry = { text: Translator.t('share.block.block'), destructive: true };
      const confirm = async () => {
        logEvent('block_action', { user_id: userId });
        if (await dispatch(block(userId))) onBlocked?.();
      };
      return {
        ...entry,
        onPress: () => askForAction([{ ...entry, onPress: confirm }], { title: Translator.t('share.block.confirm') }),
      };
    },

    reportEntry: (userId: number) => ({
      text: Translator.t('share.block.report'),
      destructive: true,
      onPress: () =>
        askReason(async (reason) => {
          if (await dispatch(report(userId, reason))) {
            alert(Translator.t('spot.reportAccount.reportedToManagement'));
          }
        }),
    }),
  };
};
