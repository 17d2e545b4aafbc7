import axios from 'axios';
import { Translator } from '@/i18n/Translator';
import { AWS_REGION, COGNITO_ORIGIN_CONFIG } from '@/platform/config';
import { captureException } from '@/platform/crashReports';
import { NO_ANSWER_AFTER } from '@/utils/inTime';
import { functionUrl } from '@/utils/urls';

/** Asks whether the address may have an account. Gives nothing when it may, else what to tell the user. */
export async function prepareSignUp(email: string): Promise<string | undefined> {
  try {
    const { userPoolId } = COGNITO_ORIGIN_CONFIG.Auth.Cognito;
    await axios.get(functionUrl('prepare-signup'), {
      // Given as an object, some characters of an address would go out as they are.
      params: new URLSearchParams({ region: AWS_REGION ?? '', user_pool_id: userPoolId, email }),
      timeout: NO_ANSWER_AFTER,
    });
    return undefined;
  } catch (error) {
    if (axios.isAxiosError(error) && !error.response) return Translator.t('alert.networkError');
    const reason = axios.isAxiosError(error) && error.response?.data?.message;
    captureException(new Error(typeof reason === 'string' ? reason : String((error as Error).message)));
    return Translator.t('alert.accurredError');
  }
}
