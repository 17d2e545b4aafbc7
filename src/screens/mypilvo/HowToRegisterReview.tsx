/*
 * Shows the beginners' guide on registering a review as a web page inside the app, with its
 * address picked by the locale in the store.
 */
import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { WebPane } from '@/platform/WebPane';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { URLs } from '@/utils/constants';

const guides: Record<string, string> = {
  en: URLs.BEGINNER_HOW_TO_REGISTER_REVIEW_EN,
  ko: URLs.BEGINNER_HOW_TO_REGISTER_REVIEW_KO,
  'zh-Hans': URLs.BEGINNER_HOW_TO_REGISTER_REVIEW_ZH_CN,
  'zh-Hant': URLs.BEGINNER_HOW_TO_REGISTER_REVIEW_ZH_TW,
};

export const HowToRegisterReview = () => {
  // Locales outside the table fall back to the Japanese guide: 'ko' gets the Korean address, while
  // 'ja' or a plain 'zh' finds no key and gets the Japanese one.
  const url = useAppSelector(({ appParam }) => guides[appParam.locale] ?? URLs.BEGINNER_HOW_TO_REGISTER_REVIEW_JA);
  return (
    <Page header={<RightCloseHeader title={Translator.t('general.term.pilvoGuideForBeginner')} />}>
      <WebPane source={{ uri: url }} style={styles.guide} />
    </Page>
  );
};

const styles = createStyle({ guide: { flex: 1 } });
