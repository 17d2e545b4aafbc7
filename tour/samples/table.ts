import type { ScreenParams } from '@/navigation/routes/table';
import { authSamples } from './auth';
import { campaignSamples } from './campaign';
import { contributionSamples } from './contribution';
import { discoverSamples } from './discover';
import { mapSamples } from './map';
import { messageSamples } from './message';
import { mypilvoSamples } from './mypilvo';
import { planSamples } from './plan';
import { playlistSamples } from './playlist';
import type { Samples } from './sample';
import { searchSamples } from './search';
import { settingsSamples } from './settings';
import { shareSamples } from './share';
import { spotSamples } from './spot';
import { tieUpSamples } from './tieUp';
import { userPageSamples } from './userPage';

export const samples: Samples<ScreenParams> = {
  ...authSamples,
  ...campaignSamples,
  ...contributionSamples,
  ...discoverSamples,
  ...mapSamples,
  ...messageSamples,
  ...mypilvoSamples,
  ...planSamples,
  ...playlistSamples,
  ...searchSamples,
  ...settingsSamples,
  ...shareSamples,
  ...spotSamples,
  ...tieUpSamples,
  ...userPageSamples,
};
