import axios from 'axios';
import { getAccessToken } from '@/api/transport';
import { API_BASE_URL } from '@/platform/config';
import { formValue, type LocalFile } from '@/platform/formValue';

/**
 * Sends a photo as the part "image" of a form, and gives the reply, whose `uri` is the photo's path. It goes past the
 * client: once, without a language, with the bare token. Not by `fetch`: on phones that is Expo's, which refuses a
 * file that is named by its address.
 */
export async function uploadImage<Reply extends { uri: string }>(
  path: string,
  image: LocalFile,
  fields: Record<string, string> = {},
): Promise<Reply> {
  const form = new FormData();
  form.append('image', await formValue(image));
  for (const [name, value] of Object.entries(fields)) form.append(name, value);

  const { data } = await axios.post<Reply | null>(API_BASE_URL + path, form, {
    // Android refuses a form under axios's default type. The system adds the boundary.
    headers: {
      Accept: 'application/json',
      'Content-Type': 'multipart/form-data',
      Authorization: await getAccessToken(),
    },
  });
  if (typeof data?.uri !== 'string') throw new Error(`The reply of ${path} names no picture.`);
  return data;
}
