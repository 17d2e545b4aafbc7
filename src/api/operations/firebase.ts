import { post } from '@/api/operation';

export const firebaseOperations = {
  /** The token with which the signed-in user signs in to the chat. */
  createFirebaseJwt: post<() => { jwt_token: string }>('/api/private/firebase/jwt_token'),
};
