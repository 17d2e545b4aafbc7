/*
 * Traditional Chinese captions for the three tutorial pages on photos, swiping and buttons.
 */
import type { Messages } from '@/i18n/messages';

export const tutorial: Messages['tutorial'] = {
  page1: {
    preview: '上一張\n照片',
    next: '下一張\n照片',
    detail: '詳情',
  },
  page2: {
    next: '下一個地點',
    preview: '上一個地點',
    nope: '不感興趣',
  },
  page3: {
    review: '評論',
    bottomButton: '也可以用\n下方按鈕操作',
  },
};
