/*
 * Traditional Chinese maintenance notice; its maximum of 30 minutes is fixed text.
 */
import type { Messages } from '@/i18n/messages';

export const maintenance: Messages['maintenance'] = {
  nowMaintenance: '系統維護中',
  wait: '造成您的不便，非常抱歉。\n\n我們正在進行維護，\n讓 App 變得更好用。\n\n請稍候片刻。\n（最長約30分鐘）',
};
