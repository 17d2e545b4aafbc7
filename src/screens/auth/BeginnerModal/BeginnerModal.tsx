import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { WebPane } from '@/platform/WebPane';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { URLs } from '@/utils/constants';

/** The guide for beginners, by where it is opened and in the user's language. */
const guides = {
  setting: {
    ja: URLs.BEGINNER_JA,
    en: URLs.BEGINNER_EN,
    ko: URLs.BEGINNER_KO,
    'zh-Hans': URLs.BEGINNER_ZH_CN,
    'zh-Hant': URLs.BEGINNER_ZH_TW,
  },
  auth: {
    ja: URLs.BEGINNER_AUTH_JA,
    en: URLs.BEGINNER_AUTH_EN,
    ko: URLs.BEGINNER_AUTH_KO,
    'zh-Hans': URLs.BEGINNER_AUTH_ZH_CN,
    'zh-Hant': URLs.BEGINNER_AUTH_ZH_TW,
  },
  search: {
    ja: URLs.BEGINNER_SEARCH_JA,
    en: URLs.BEGINNER_SEARCH_EN,
    ko: URLs.BEGINNER_SEARCH_KO,
    'zh-Hans': URLs.BEGINNER_SEARCH_ZH_CN,
    'zh-Hant': URLs.BEGINNER_SEARCH_ZH_TW,
  },
} satisfies Record<string, { ja: string; [locale: string]: string }>;

export const BeginnerModal = () => {
  const { params } = useAppRoute<'auth/beginner'>();
  const locale = useAppSelector((state) => state.appParam.locale);
  const pages: { ja: string; [locale: string]: string } | undefined = guides[params?.type];
  return pages ? <Beginner url={pages[locale] ?? pages.ja} /> : null;
};

const Beginner = ({ url }: { url: string }) => {
  return (
    <Page header={<RightCloseHeader title={Translator.t('general.term.pilvoGuideForBeginner')} />}>
      <WebPane source={{ uri: url }} style={styles.guide} />
    </Page>
  );
};

const styles = createStyle({
  guide: { flex: 1 },
});
