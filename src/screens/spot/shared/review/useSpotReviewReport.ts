/*
 * Leads the user from a report button to a sent report through two action sheets. The first asks
 * for confirmation, the second for the reason, and the choice there calls report with the
 * evaluation's id and the matching type. A message then tells of success, or the error is shown.
 */
import { useRoute } from '@react-navigation/native';
import { create } from '@/api/client';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { EReport } from '@/store/enums';
import { AlertHelper } from '@/utils/AlertHelper';

/**
 * Pairs a label with the type sent to the backend. The label is the end of a translation key under
 * spot.reportAccount, so its spelling must match the translations exactly. The order here is the
 * order in the sheet.
 */
const reasons = [
  ['maliciousExpressions', EReport.malicious],
  ['libel', EReport.defamation],
  ['wrongContent', EReport.wrong],
  ['harrasment', EReport.harassment],
  ['contentUnrelatedToPilvo', EReport.irrelevant],
  ['impresonationAccounts', EReport.spoofing],
] as const;

/**
 * Logs before the request, so the event also counts reports that fail. The parameters have the
 * backend's names, as they go into the request unchanged.
 */
const report = async (evaluate_id: number, report_type: EReport) => {
  logEvent('report_action', { type: report_type });
  try {
    await create().Report.createReviewReport({ evaluate_id, report_type });
    alert(Translator.t('spot.reportAccount.reportedToManagement'));
  } catch (error) {
    // The failure ends here: the caller gets no rejection, and the message of success is skipped.
    AlertHelper.showError(error);
  }
};

/** Gives a function that asks whether and why to report a review, by the id of its writer's evaluation. */
export const useSpotReviewReport = () => {
  const { name: screen } = useRoute();
  const askForAction = useActionSheet();

  const askReason = (evaluateId: number) =>
    askForAction(
      reasons.map(([label, type]) => ({
        text: Translator.t(`spot.reportAccount.${label}`),
        onPress: () => report(evaluateId, type),
      })),
      { title: Translator.t('spot.reportAccount.actionTitle') },
    );

  // Opening the first sheet logs nothing; the event is sent once the user confirms, before the
  // reasons appear.
  return (evaluateId: number) => {
    const onPress = () => {
      logEvent('click_review_alert', { screen, evaluate_id: evaluateId });
      askReason(evaluateId);
    };
    askForAction([{ text: Translator.t('spot.reportAccount.report'), destructive: true, onPress }], {
      title: Translator.t('spot.reportAccount.reportConfirm'),
    });
  };
};
