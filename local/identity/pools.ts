/** The two pools, by the ids that `.env.example` gives the app. Social accounts come in through the hosted page. */
export const POOLS = {
  email: { id: 'ap-northeast-1_email', clientId: 'emailclient' },
  social: { id: 'ap-northeast-1_social', clientId: 'socialclient' },
} as const;

export type PoolName = keyof typeof POOLS;

/** The password of every demo account. */
export const DEMO_PASSWORD = 'outing2026';
