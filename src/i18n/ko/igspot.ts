/*
 * Korean warning that changing to ✕ irreversibly deletes the place and its review.
 */
import type { Messages } from '@/i18n/messages';

export const igspot: Messages['igspot'] = {
  action: {
    confirmNothing: '✕로 변경하면 이 장소가 작성한 후기와 함께 삭제되고 되돌릴 수 없어요. 괜찮으신가요?',
    changeNothing: '✕로 변경',
  },
};
