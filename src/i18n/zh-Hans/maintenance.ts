import type { Messages } from '@/i18n/messages';

export const maintenance: Messages['maintenance'] = {
  nowMaintenance: '正在维护中',
  wait: '给您带来不便，非常抱歉。\n\n我们正在进行维护，\n让应用变得更好用。\n\n请稍候片刻。\n（最长约30分钟）',
};
