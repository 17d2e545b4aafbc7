/*
 * Korean prompt to install a new version now or later.
 */
import type { Messages } from '@/i18n/messages';

export const newVersion: Messages['newVersion'] = {
  later: '나중에',
  thankYou: '항상 이용해 주셔서 감사합니다.\n더 편리하게 쓸 수 있도록 개선했어요.\n새로워진 PILVO를 만나 보세요.',
  title: '새 버전이 나왔어요',
  update: '업데이트',
};
