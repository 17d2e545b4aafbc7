import type { SettingsParams } from '@/navigation/routes/settings';
import type { Samples } from './sample';

export const settingsSamples: Samples<SettingsParams> = {
  'app/settings/notifications/detail': {
    notice: {
      id: 1,
      title: '冬の夜景特集',
      overview: '空気が澄むいまだけの景色',
      date: '2026/01/10',
      message: '[spot:100](このスポット)と[url:ブログ](https://blog.example)もどうぞ。',
      image_url: 'https://pictures.example/covers/3.svg',
      checked: false,
    },
  },
};
