import { firebaseOperations } from '@/api/operations/firebase';
import { signCustomToken } from '../identity/tokens';
import { group } from './handlers';

export const firebase = group(firebaseOperations, {
  createFirebaseJwt: ({ user }) => ({ jwt_token: signCustomToken(user.auth_id) }),
});
