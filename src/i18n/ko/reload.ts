import type { Messages } from '@/i18n/messages';

export const reload: Messages['reload'] = {
  loadFailed: '제대로 불러오지 못했어요',
  soryMessage: '불편을 드려\n정말 죄송합니다.\n다시 불러와 주세요.',
  retry: '다시 불러오기',
  reLogin: '다시 로그인',
  reloadError: '불러오지 못했어요',
};
