/*
 * Supplies the English text for finding spots and Top Picks: the search entry screen, nearby
 * results, categories, history, campaign shortcuts and video introductions. Lists that come back
 * empty have their own messages, kept apart for spots and for Top Picks. No string takes a
 * placeholder, so limits such as the ten history items are plain wording.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Within searchSpot, switchAll and changeFilter are two halves of one sentence: 'Try switching to
 * "All" or' and 'changing the filter'. Neither has a space at the join, so the gap or line break
 * must come from where they are shown, and rewording one half means checking the other. A complete
 * sentence for the filter advice alone is in tryChangingFilter. The key spotNotFound appears under
 * both empty and searchSpot with different wording, so the group matters when reading it.
 */
export const search: Messages['search'] = {
  empty: {
    spotNotFound: 'No results found',
    mapNotFound: 'No matching Top Picks',
  },
  japan: {
    japanAndAbroad: 'Latest spots in Japan and abroad',
    frequentlySearchedArea: 'Frequently Searched Areas',
  },
  near: {
    title: 'Spots near your current location',
    orderNear: 'Distance',
    orderPopular: 'Popular',
    orderLatest: 'Newest',
    areaSelection: 'Area Selection',
  },
  searchCondition: {
    history: {
      maxLength: '(Up to 10 items)',
    },
    searchMatome: 'Search for Top Picks',
    searchSpot: 'Find spots',
  },
  searchSpot: {
    nearbySpots: 'Nearby Spots',
    cafe: 'Cafe',
    photogenic: 'Photogenic',
    food: 'Food',
    sightseeing: 'Sightseeing',
    alchol: 'Alcohol',
    searchHistory: 'Search history',
    station: 'Station',
    prefecture: 'Prefecture / Country',
    premiumOnly: 'Curated picks',
    goback: 'Go Back',
    changeFilter: 'changing the filter',
    tryChangingFilter: 'Try changing the filter',
    switchAll: 'Try switching to "All" or',
    spotNotFound: 'No spots found',
  },
  searchTop: {
    areaStationSpotName: 'Area, station, spot name',
    feature: 'Feature',
    near: 'Near',
    japanAndAbroad: 'Japan / Abroad',
    shortcut: {
      zendra: "⛴️ Let's go to Zendra and Tokyo! You will love it!",
      velora: '🏝️ No car required! Set off on an island trip to Velora♪',
      siluna: '🚌 Go by bus! Tour around the city of Siluna♪',
      merova: '⛩️ Explore the charms of Merova with "Goshuin!"',
    },
    timeline: 'Timeline',
  },
  text: {
    openNow: 'Open now',
    displayingSpots: 'Displaying currently open spots',
  },
  youtubers: {
    introduceTobisuLife: 'App Introduction Video by TOBISU LIFE',
    pilvoIntroducetobisuLife2ndCh: 'Introduce PILVO in YouTube "TOBISU LIFE on the 2nd channel"',
    audioWillBePlayed: '* Sound will play',
    watchTobisulife2ndCh: 'Watch TOBISU LIFE 2nd channel',
    tobisuDaily: 'TOBISU DAILY',
  },
};
