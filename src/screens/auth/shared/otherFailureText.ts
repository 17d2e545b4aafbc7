import { Translator } from '@/i18n/Translator';
import { identityErrorName } from '@/platform/identity/client';
import { isRefusal } from '@/platform/identity/lostAnswers';

/** For what a form has no words of its own. Only a refusal is a reason to check what was entered. */
export function otherFailureText(error: unknown) {
  if (isRefusal(error)) return 'もう一度入力内容をご確認ください';
  return Translator.t(identityErrorName(error) === 'NetworkError' ? 'alert.networkError' : 'alert.accurredError');
}
