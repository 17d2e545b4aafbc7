/*
 * Holds the campaigns as data, in one single entry and two lists, for the campaign page to draw.
 * An entry carries its picture, its text and its own way to open, so the page needs no case for
 * any campaign. Text and open are functions that run when a card is drawn or tapped, with the
 * language of that moment.
 */
import type { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { outsideAddress } from '@/platform/config';
import type { PictureByLanguage } from '@/screens/tie-up/shared/usePictureInLanguage';
import * as images from '@/utils/images';
import { openUrl } from '@/utils/openUrl';
import { CAMPAIGN_GUIDE_DUNMERE } from '@/utils/urls';

export interface Campaign {
  /** For analytics; a card without one logs nothing. */
  name?: string;
  /**
   * The languages listed differ by entry: some have ja alone, one has five, some give an other.
   * Choosing among them is left to usePictureInLanguage.
   */
  picture: PictureByLanguage;
  /**
   * A function, because a plain string would be translated once, when the module loads, and keep
   * that language afterwards.
   */
  text: () => string;
  /**
   * Gets navigate passed in, since a hook cannot be called from data at module level.
   */
  open: (navigate: ReturnType<typeof useAppNavigation>['navigate'], locale: string) => void;
}

/**
 * Has no name, so taps on its card are not logged.
 */
export const selvaro: Campaign = {
  picture: { ja: images.SELVARO_CAMPAIGN_CARD_IMAGE_JA, other: images.SELVARO_CAMPAIGN_CARD_IMAGE_EN },
  text: () => Translator.t('campaign.campaignList.selvaro'),
  // Opens a web address and no screen, so navigate goes unused. The site is addressed in two
  // languages: the locale ja leads to /ja/, any other, such as ko, to /en/.
  open: (_, locale) => openUrl(`${outsideAddress('SELVARO')}/${locale === 'ja' ? 'ja' : 'en'}/`),
};

/** A campaign ends by being moved to the list below, never by the date. */
export const running: Campaign[] = [
  {
    name: 'velora',
    picture: { ja: images.VELORA_CAMPAIGN_CARD_IMAGE_JA, en: images.VELORA_CAMPAIGN_CARD_IMAGE_EN },
    text: () => Translator.t('campaign.campaignList.velora'),
    open: (navigate) => navigate('velora/main'),
  },
  {
    name: 'zudorovoriz',
    picture: { ja: images.ZUDOROVORIZ_CAMPAIGN_CARD_IMAGE_JA, en: images.ZUDOROVORIZ_CAMPAIGN_CARD_IMAGE_EN },
    text: () => Translator.t('campaign.campaignList.zudorovoriz'),
    open: (navigate) => navigate('zudorovoriz/main'),
  },
  {
    name: 'zendra',
    picture: {
      ja: images.ZENDRA_CAMPAIGN_CARD_IMAGE_JA,
      en: images.ZENDRA_CAMPAIGN_CARD_IMAGE_EN,
      ko: images.ZENDRA_CAMPAIGN_CARD_IMAGE_KO,
      'zh-Hans': images.ZENDRA_CAMPAIGN_CARD_IMAGE_ZHHANS,
      'zh-Hant': images.ZENDRA_CAMPAIGN_CARD_IMAGE_ZHHANT,
    },
    text: () => Translator.t('campaign.campaignList.zendra'),
    open: (navigate) => navigate('zendra/main'),
  },
  {
    name: 'merova',
    picture: { ja: images.MEROVA_CAMPAIGN_CARD_IMAGE_JA, en: images.MEROVA_CAMPAIGN_CARD_IMAGE_EN },
    text: () => Translator.t('campaign.campaignList.merova'),
    open: (navigate) => navigate('goshuin-merova/main'),
  },
  {
    name: 'tessaly',
    picture: { ja: images.TESSALY_CAMPAIGN_CARD_IMAGE_JA },
    // A fixed text, shown in Japanese whatever the language of the app; the entries that call
    // Translator.t follow it.
    text: () =>
      '【大阪府】アストビーとレリンの代表が推す一皿で、グルメ三番勝負！審査するのは地元の高校生。勝つのはどっちだ？',
    // The screen lies inside the common navigator, so the call names the navigator first and the
    // screen in its parameters.
    open: (navigate) => navigate('common', { screen: 'tessaly' }),
  },
  {
    name: 'frulan',
    picture: { ja: images.FRULAN_CAMPAIGN_CARD_IMAGE },
    text: () =>
      '【静岡県】TVアニメ『Frulan』の舞台のモデルになった潮見ヶ浦・白波岬。見どころやおいしいお店を、フルランたちと一緒にご紹介します！',
    open: (navigate) => navigate('app/search', { screen: 'frulan' }),
  },
  {
    name: 'corvith',
    picture: { ja: images.CORVITH_CAMPAIGN_CARD_IMAGE },
    text: () =>
      '【大阪府コルヴィス市】海と山にはさまれたまちを、観光学部の学生が徹底調査！歩いて見つけた、とっておきのスポットをご紹介します。',
    open: (navigate) => navigate('corvith/main'),
  },
];

/**
 * Shown in the order written here, unlike the running ones, which are shuffled. An entry moved
 * here from running keeps its shape and its way to open: its card can still be tapped and only
 * gains the badge.
 */
export const past: Campaign[] = [
  {
    name: 'dravel',
    picture: { ja: images.DRAVEL_CAMPAIGN_CARD_IMAGE_JA, other: images.DRAVEL_CAMPAIGN_CARD_IMAGE_EN },
    text: () => Translator.t('campaign.campaignList.dravel'),
    open: (navigate) => navigate('dravel-city/main'),
  },
  {
    name: 'belmor2023',
    picture: { ja: images.BELMOR_CAMPAIGN_CARD_IMAGE_JA },
    text: () =>
      '【大阪府・ベルモア大学前商店街】商店街のお店で使えるクーポンが登場！授業の帰りや休みの日に、友だちを誘って出かけよう。',
    open: (navigate) => navigate('common', { screen: 'campaign/belmor2023' }),
  },
  {
    name: 'hanabi',
    picture: { ja: images.HANABI_CAMPAIGN_CARD_IMAGE_JA, en: images.HANABI_CAMPAIGN_CARD_IMAGE_EN },
    text: () => Translator.t('campaign.campaignList.hanabi'),
    open: (navigate) => navigate('hanabi/main'),
  },
  {
    name: 'dunmere',
    picture: { ja: images.DUNMERE_CAMPAIGN_CARD_IMAGE },
    text: () =>
      '【東京・ダンミア】ダンミークーポンで、商店街の食べ歩きやお買い物がもっとお得に！お気に入りの一軒を見つけよう。',
    // Has no screen of its own: the general guide screen gets the address to show and the title as
    // parameters.
    open: (navigate) =>
      navigate('common', {
        screen: 'campaign/guide',
        params: { url: CAMPAIGN_GUIDE_DUNMERE, title: '【東京・ダンミア】ダンミークーポン' },
      }),
  },
];
