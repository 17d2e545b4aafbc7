import type { ja } from '@/i18n/ja/table';

/** The shape that every language's table has. The Japanese table sets it, so a key is added there first. */
export type Messages = typeof ja;
