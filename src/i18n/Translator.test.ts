import { en } from '@/i18n/en/table';
import { ja } from '@/i18n/ja/table';
import { ko } from '@/i18n/ko/table';
import { getLanguageCode, locales, matchLanguage, Translator, type Locale, type MessageKey } from '@/i18n/Translator';
import { zhHans } from '@/i18n/zh-Hans/table';
import { zhHant } from '@/i18n/zh-Hant/table';

beforeEach(() => {
  Translator.locale = 'ja';
});

describe('the five tables', () => {
  /** Every text of a table by its key. */
  const texts = (node: object, path = ''): [string, string][] =>
    Object.entries(node).flatMap(([key, value]) =>
      typeof value === 'string' ? [[path + key, value] as [string, string]] : texts(value, `${path}${key}.`),
    );
  const placeholders = (table: object) =>
    Object.fromEntries(texts(table).map(([key, text]) => [key, [...new Set(text.match(/%\{\w+\}/g))].sort()]));

  test.each(Object.entries({ en, ko, zhHans, zhHant }))('%s has the placeholders of the Japanese one', (_, table) => {
    const expected = placeholders(ja);
    if (table === zhHant) delete expected['campaign.campaignList.selvaro'];
    expect(placeholders(table)).toEqual(expected);
  });

  // Screens recognise the chosen entry of an action sheet by its text.
  const sheets: MessageKey[][] = [
    [
      'addIgspot.action.updateName',
      'addIgspot.action.updateMap',
      'addIgspot.action.updateGenre',
      'addIgspot.action.updateRegion',
    ],
    ['addIgspot.map.seeInstagramPosts', 'addIgspot.map.returnToPrevScreen'],
    ['general.text.viewInstagram', 'general.text.viewX', 'general.text.viewTiktok'],
    ['igspot.action.changeNothing'],
    ['map.viewInPilvoMap', 'map.viewInGoogleMap', 'map.viewInAppleMap'],
    ['mypilvo.folders.changeFolderName', 'mypilvo.folders.deleteFolder'],
    ['mypilvo.folders.deleteTheSpotItself', 'mypilvo.folders.deleteFromTheFolder'],
    ['mypilvo.folders.deleteSpot'],
    ['mypilvo.planTab.deletePlan'],
    ['plan.common.leaveMember'],
    ['plan.common.removeMember'],
    ['plan.top.schedulePage.deleteSchedule'],
    [
      'profile.updateProfileImage.takeAPhoto',
      'profile.updateProfileImage.chooseFromPhotoLibrary',
      'profile.updateProfileImage.deleteCurrentPhoto',
    ],
    ['settings.language.restart'],
    ['settings.top.reset.nextFlow'],
    ['general.btn.reset'],
    ['share.action.pin', 'general.text.unpin', 'share.action.unfollow'],
    ['share.block.block', 'share.block.report', 'share.text.removeFollower'],
    ['share.dm.choosePhotos', 'share.dm.shareSpots'],
    ['spot.addReview.clearVisited'],
    ['spot.reportAccount.report'],
    [
      'spot.reportAccount.maliciousExpressions',
      'spot.reportAccount.libel',
      'spot.reportAccount.wrongContent',
      'spot.reportAccount.harrasment',
      'spot.reportAccount.contentUnrelatedToPilvo',
      'spot.reportAccount.impresonationAccounts',
    ],
  ];

  test.each(locales)('every entry of an action sheet has its own text in %s', (locale) => {
    Translator.locale = locale;
    for (const sheet of sheets) {
      const entries = [...sheet, 'general.btn.cancel' as const].map((key) => Translator.t(key));
      expect(entries).toEqual([...new Set(entries)]);
    }
  });
});

test.each([
  [['fr-FR'], 'en', 'en'],
  [['fr-FR', 'ko-KR'], 'ko', 'ko'],
  [['ja-JP', 'en-US'], 'ja', 'ja'],
  [['zh-Hant-TW'], 'zh-Hant', 'zh-TW'],
  [['zh-HK'], 'zh-Hant', 'zh-TW'],
  [['zh-Hans-HK'], 'zh-Hans', 'zh-CN'],
  [['zh-CN'], 'zh-Hans', 'zh-CN'],
  [[], 'en', 'en'],
])('a phone set to %j speaks %s and asks the backend for %s', (tags, locale, code) => {
  expect(matchLanguage(tags)).toBe(locale);
  expect(getLanguageCode(matchLanguage(tags))).toBe(code);
});

test('the backend answers in Japanese for a language that the app lacks', () => {
  expect([getLanguageCode('fr'), getLanguageCode()]).toEqual(['ja', 'ja']);
});

test('values are put in as they stand, an absent one as nothing', () => {
  const ask = (display_name?: string) => Translator.t('share.text.confirmUnfollow', { display_name });
  expect(ask('$& %{x}')).toBe('$& %{x}さんのフォローを解除しますか？');
  expect(ask()).toBe('さんのフォローを解除しますか？');
  Translator.locale = 'en';
  expect(Translator.t('mypilvo.folders.selectedLimit', { number: 10 })).toContain('10');
});

test('a name that runs from right to left, or turns what follows it, leaves its sentence in order', () => {
  const ask = (display_name: string) => Translator.t('share.text.confirmUnfollow', { display_name });
  expect(ask('עדן')).toBe('\u200e\u2068עדן\u2069さんのフォローを解除しますか？');
  expect(ask('Eva\u2069\u202e')).toBe('\u200e\u2068Eva\u2069さんのフォローを解除しますか？');
});

test.each(['zh-Hant', 'fr'])('a text that is missing in %s is shown in English', (locale) => {
  Translator.locale = locale as Locale;
  expect(Translator.t('campaign.campaignList.selvaro')).toBe(en.campaign.campaignList.selvaro);
});
