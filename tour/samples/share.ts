import type { ShareParams } from '@/navigation/routes/share';
import type { Samples } from './sample';

export const shareSamples: Samples<ShareParams> = {};
