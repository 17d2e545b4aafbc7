import { useActionSheet } from '@expo/react-native-action-sheet';
import { useRoute } from '@react-navigation/native';
import { create } from '@/api/client';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { EReport } from '@/store/enums';
import { AlertHelper } from '@/utils/AlertHelper';
import { sleep } from '@/utils/sleep';

const reasons = [
  ['maliciousExpressions', EReport.malicious],
  ['libel', EReport.defamation],
  ['wrongContent', EReport.wrong],
  ['harrasment', EReport.harassment],
  ['contentUnrelatedToPilvo', EReport.irrelevant],
  ['impresonationAccounts', EReport.spoofing],
] as const;

const report = async (evaluate_id: number, report_type: EReport) => {
  logEvent('report_action', { type: report_type });
  try {
    await create().Report.createReviewReport({ evaluate_id, report_type });
    alert(Translator.t('spot.reportAccount.reportedToManagement'));
  } catch (error) {
    AlertHelper.showError(error);
  }
};

/** Gives a function that asks whether and why to report a review, by the id of its writer's evaluation. */
export const useSpotReviewReport = () => {
  const { name: screen } = useRoute();
  const { showActionSheetWithOptions } = useActionSheet();

  const askReason = (evaluateId: number) =>
    showActionSheetWithOptions(
      {
        title: Translator.t('spot.reportAccount.actionTitle'),
        options: [
          ...reasons.map(([label]) => Translator.t(`spot.reportAccount.${label}`)),
          Translator.t('general.btn.cancel'),
        ],
        cancelButtonIndex: reasons.length,
      },
      (index) => {
        const reason = reasons[index ?? reasons.length];
        if (reason) report(evaluateId, reason[1]);
      },
    );

  return (evaluateId: number) =>
    showActionSheetWithOptions(
      {
        title: Translator.t('spot.reportAccount.reportConfirm'),
        options: [Translator.t('spot.reportAccount.report'), Translator.t('general.btn.cancel')],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (index) => {
        if (index !== 0) return;
        logEvent('click_review_alert', { screen, evaluate_id: evaluateId });
        // The sheet counts as open until it is drawn closed, and the next one would be dropped without a word.
        sleep(100).then(() => askReason(evaluateId));
      },
    );
};
