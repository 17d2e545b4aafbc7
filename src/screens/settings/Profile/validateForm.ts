import { Translator } from '@/i18n/Translator';
import type { MyUser } from '@/store/user/records';
import { halfWidth } from '@/utils/text';

const WIDEST_NICKNAME = 20;

const HALF_WIDTH = /[\0-\x80\uF8F0-\uF8F3\uFF61-\uFF9F]/g;

/** Anything beyond the basic plane, keycaps, and the symbols that phones draw as pictures. */
const EMOJI =
  /[\uD800-\uDBFF][\uDC00-\uDFFF]|[#-9]\uFE0F?\u20E3|[\u00A9\u00AE\u203C\u2049\u2122\u2139\u2190-\u21FF\u231A\u231B\u2328\u23CF\u23E9-\u23F3\u23F8-\u23FA\u24C2\u25AA\u25AB\u25B6\u25C0\u25FB-\u25FE\u2600-\u27BF\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299]/;

/** In half-width characters. */
const getLen = (text: string) => text.length * 2 - (text.match(HALF_WIDTH)?.length ?? 0);

const includeEmoji = (text: string) => EMOJI.test(text);

const ACCOUNT_NAMES = [
  { field: 'ig_account_name', pattern: /^[\w.]{0,30}$/, banner: 'Instagramアカウント名に誤りがあります' },
  { field: 'tiktok_account_name', pattern: /^[\w.]{0,24}$/, banner: 'Tiktokアカウント名に誤りがあります' },
  { field: 'twitter_account_name', pattern: /^[\w.]{0,15}$/, banner: 'Twitterアカウント名に誤りがあります' },
] as const;

/** As it is checked and sent. */
export const accountNameOf = (typed: string) => halfWidth(typed).trim();

type Problem = { banner?: string; underNickname?: string };

/**
 * The first thing that is wrong, if any. Only what has changed is checked: the first run allows more nicknames, and an
 * account's name may be older than these rules.
 */
export function validateForm(form: MyUser, stored: MyUser): Problem | undefined {
  const isChanged = (field: keyof MyUser) => form[field] !== stored[field];
  const nickname = form.display_name;
  if (isChanged('display_name')) {
    if (includeEmoji(nickname))
      return { banner: 'ニックネームに誤りがあります', underNickname: '絵文字は使用できません' };
    if (getLen(nickname) > WIDEST_NICKNAME) {
      return { underNickname: Translator.t('profile.changeNickname.nameValidation') };
    }
  }
  const wrong = ACCOUNT_NAMES.find(
    ({ field, pattern }) => isChanged(field) && !pattern.test(accountNameOf(form[field])),
  );
  return wrong && { banner: wrong.banner };
}
