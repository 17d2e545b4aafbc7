import type { EvaluateImage } from '@/api/operations/shared';
import { readForm, type Router } from '../http';
import { verifyToken } from '../identity/tokens';
import { keepUpload } from '../pictures/uploads';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { refuse } from './handlers';
import { type Account, accountOf, newId } from './state';

/** Photos sent ahead of their review. */
const waiting = section('reviewPhotos', () => ({ uploads: [] as (EvaluateImage & { user_id: number })[] }));

export const uploadsOf = (userId: number) => waiting.uploads.filter(({ user_id }) => user_id === userId);

export function forgetUploads(user: Account) {
  waiting.uploads = notOf(user, waiting.uploads);
}

onAccountDeleted(forgetUploads);

/**
 * Photos go ahead of the review that names them. This request is none of the app's table: its path has no language,
 * and its token stands alone in the header.
 */
export function registerReviewPhotos(router: Router) {
  router.on('POST', '/api/private/spots/evaluates/upload_evaluate_image', async (request) => {
    const claims = verifyToken(request.headers.get('authorization'));
    if (claims?.token_use !== 'id') return refuse(401, 'unauthorized', 'Sign in first');
    const image = (await readForm(request)).get('image');
    const url = image instanceof Blob && keepUpload(Buffer.from(await image.arrayBuffer()));
    if (!url) return refuse(400, 'invalid_image', 'Not a picture');
    const id = newId();
    const { type } = image;
    waiting.uploads.push({ id, user_id: accountOf(claims).id, url, mime_type: type, display_order: 0 });
    return Response.json({ uri: url, temp_img_id: id });
  });
}
