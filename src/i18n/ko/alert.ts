/*
 * Korean messages for general failures and for an account switched in another tab.
 */
import type { Messages } from '@/i18n/messages';

export const alert: Messages['alert'] = {
  accountChanged: '다른 탭의 계정으로 바뀌었어요',
  accurredError: '오류가 발생했어요',
  failedGetSpot: '장소 정보를 불러오지 못했어요',
  networkError: '네트워크 오류가 발생했어요',
};
