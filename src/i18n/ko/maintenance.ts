/*
 * Korean maintenance notice with a fixed estimate of 30 minutes.
 */
import type { Messages } from '@/i18n/messages';

export const maintenance: Messages['maintenance'] = {
  nowMaintenance: '점검 중이에요',
  wait: '이용에 불편을 드려 죄송합니다.\n\n더 나은 앱을 만들기 위해\n점검을 진행하고 있습니다.\n\n잠시만 기다려 주세요.\n(최대 30분 정도)',
};
