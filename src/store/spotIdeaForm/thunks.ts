import { create } from '@/api/client';
import { orTell } from '@/store/tell';

export const sendIdea = () =>
  orTell((_, getState) => {
    const form = getState().spotIdeaForm;
    return create().Spot.sendSpotIdea({
      spot_name: form.spotName ?? '',
      googlemap_url: form.googlemapUrl,
      instagram_url: form.instagramUrl,
      idea: form.message,
      homepage_url: form.urlHomepage,
      genre_id: form.genreId,
    });
  });
