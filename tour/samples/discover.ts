import type { DiscoverParams } from '@/navigation/routes/discover';
import type { Samples } from './sample';

export const discoverSamples: Samples<DiscoverParams> = {};
