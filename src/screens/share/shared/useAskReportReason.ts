import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { EReport } from '@/store/enums';

const reasons = [
  ['maliciousExpressions', EReport.malicious],
  ['libel', EReport.defamation],
  ['wrongContent', EReport.wrong],
  ['harrasment', EReport.harassment],
  ['contentUnrelatedToPilvo', EReport.irrelevant],
  ['impresonationAccounts', EReport.spoofing],
] as const;

/** Gives a function that asks why a user or a review is reported, and hands on the reason. */
export const useAskReportReason = () => {
  const askForAction = useActionSheet();
  return (report: (reason: EReport) => void) =>
    askForAction(
      reasons.map(([label, type]) => ({
        text: Translator.t(`spot.reportAccount.${label}`),
        onPress: () => {
          logEvent('report_action', { type });
          report(type);
        },
      })),
      { title: Translator.t('spot.reportAccount.actionTitle') },
    );
};
