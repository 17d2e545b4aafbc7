/*
 * Contains the English text for Top Picks, the wording used here for what the keys call matome.
 * Besides general labels, it covers the form for adding or correcting a spot, one railway feature
 * and the map title.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Two strings carry placeholders that are still literal text here: %{channel_name} in
 * watchMoreVideos and %{name} in map.title. With the name "Rainy days", the title becomes
 * "Displaying Rainy days". Renaming a placeholder also means changing the code that passes its
 * value, because the string type does not check the name.
 */
export const matome: Messages['matome'] = {
  addOrModifySpots: 'Add or correct a spot',
  alsoRecommended: 'You may also like',
  savedThisMatomeMap: 'Saved Top Picks',
  watchMoreVideos: 'Watch more videos from %{channel_name}',
  zoomInOnMap: 'Enlarge map',
  fixInfo: {
    add: 'Add a spot',
    modify: 'Correct a spot',
    nameOfTheSpotYouWantToAdd: 'Name of the spot to add',
    whatAreTheFeaturesOfTheSpot: 'What makes this spot special?',
    instagramPostURL: 'Instagram post URL',
    targetMatomeMap: 'Your request is about',
    optional: '*Optional: share an Instagram post that shows the spot',
    thanksTitle: 'Thank you for your feedback',
    thanks: 'The PILVO editorial team\nwill look into it.',
    ifTheContentsAreAdopted: 'If we use your suggestion,\nit will appear in the Top Picks.',
    nameOfTheSpot: 'Name of the spot to correct',
    tellMeTheReason: 'What needs correcting, and why?',
  },
  ruvan: {
    ruvanLineKestrowLine: 'Ruvan Line and Kestrow Line',
    outingSpots: 'Outing spots Top Picks',
    evenOnRoutesUsedForCommuting:
      "Even on the line you ride every day, there are plenty of stations where you have never got off. Here are the best outings along the Ruvan Line and the Kestrow Line. Why not take a stroll through a part of town you don't know yet?",
  },
  map: {
    title: 'Displaying %{name}',
  },
};
