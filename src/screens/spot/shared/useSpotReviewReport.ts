/*
 * Asks for confirmation, then for a reason, and sends the report of a review. The list of reasons
 * comes from useAskReportReason, which calls back with the chosen one. The request runs through
 * the store's dispatch, and its result decides whether the message of success appears.
 */
import { useRoute } from '@react-navigation/native';
import { create } from '@/api/client';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAskReportReason } from '@/screens/share/shared/useAskReportReason';
import type { EReport } from '@/store/enums';
import { useAppDispatch } from '@/store/hooks';
import { orTell } from '@/store/tell';

/** Gives a function that asks whether and why to report a review, by the id of its writer's evaluation. */
export const useSpotReviewReport = () => {
  const dispatch = useAppDispatch();
  const { name: screen } = useRoute();
  const askForAction = useActionSheet();
  const askReason = useAskReportReason();

  const report = async (evaluate_id: number, report_type: EReport) => {
    // The request is passed as a function, so create is not called before orTell runs it. Thanks
    // are given only for a truthy result; a falsy one ends here in silence.
    if (await dispatch(orTell(() => create().Report.createReviewReport({ evaluate_id, report_type }))))
      alert(Translator.t('spot.reportAccount.reportedToManagement'));
  };

  return (evaluateId: number) => {
    const onPress = () => {
      logEvent('click_review_alert', { screen, evaluate_id: evaluateId });
      // The id is kept in the closure, as the question about the reason knows nothing of reviews.
      askReason((reason) => report(evaluateId, reason));
    };
    askForAction([{ text: Translator.t('spot.reportAccount.report'), destructive: true, onPress }], {
      title: Translator.t('spot.reportAccount.reportConfirm'),
    });
  };
};
