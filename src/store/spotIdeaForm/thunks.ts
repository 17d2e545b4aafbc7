import { create } from '@/api/client';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

export const sendIdea = (): AppThunk<Promise<boolean>> => (_, getState) => {
  const form = getState().spotIdeaForm;
  return succeeds(() =>
    create().Spot.sendSpotIdea({
      spot_name: form.spotName ?? '',
      googlemap_url: form.googlemapUrl,
      instagram_url: form.instagramUrl,
      idea: form.message,
      homepage_url: form.urlHomepage,
      genre_id: form.genreId,
    }),
  );
};
