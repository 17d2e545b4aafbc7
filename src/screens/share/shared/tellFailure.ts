import { Translator } from '@/i18n/Translator';
import { AlertHelper } from '@/utils/AlertHelper';

/** Shows the error banner if the change didn't work, and says whether it did. */
export async function tellFailure(change: Promise<boolean>) {
  const worked = await change;
  if (!worked) AlertHelper.show('error', Translator.t('alert.accurredError'));
  return worked;
}
