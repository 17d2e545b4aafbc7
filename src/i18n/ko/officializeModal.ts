/*
 * Korean congratulations for a saved place that became an official one.
 */
import type { Messages } from '@/i18n/messages';

export const officializeModal: Messages['officializeModal'] = {
  adopted: 'PILVO 공인 장소로 선정됐어요',
  byInstagram: 'Instagram에서 저장하신 장소가\nPILVO 공인 장소로 선정됐어요!',
  congratulations: '축하해요!',
  readMore: '자세히 보기',
};
