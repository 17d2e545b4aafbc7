/*
 * Supplies the English text for the home screen's extras: the character voices, the notification
 * tabs, the quick guide, the editorial message and the notes about swiping. Each group serves one
 * modal or panel and can be edited without touching the others.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Limits quoted here are wording and enforce nothing: "34 voices" and "(up to two spots)" stay as
 * typed even if the behaviour changes, so both have to be kept in step by hand. The name vessa is
 * a group and also a string inside it, which makes home.vessa.vessa the displayed name.
 */
export const home: Messages['home'] = {
  vessa: {
    playVoice: 'Play voices',
    mannerMode: '*Please deactivate the silent mode and enjoy.',
    voiceWhenSwipe: 'Voices when you swipe',
    vessa: 'ヴェッサ (Vessa)',
    overview: 'A voice actor and narrator\nwho loves travel and old cafés.',
    description: 'PILVO offers a variety of voices when you rate a spot✕♡.\n\nThere are 34 voices in total.',
  },
  likeToNopeModal: {
    likeToNope: 'Changed from ♡ to ✕',
    preview: 'Back to 1 previous page',
  },
  notification: {
    dearAll: 'Dear all',
    forYou: 'For you',
    readAll: 'Read all',
  },
  quickGuideModal: {
    findSpots: '🔍 Find spots',
    findSpotsNearBy: 'Find spots nearby in 5 seconds!',
    searchByArea: 'Search by area or spot name',
    swipe: 'Swipe by intuition',
    discoverByMatome: 'Discover Top Picks',
    plan: '📝 Plan your trip',
    createPlan: 'Create your travel itinerary',
    memories: '📷 Capture memories',
    visitedReview: 'View "Review of visiting"',
    doNotShowAgain: 'Do not show again',
  },
  pilvoMsgModal: {
    title: 'A message was received from the PILVO editorial team',
    viewContents: 'View contents',
  },
  swipeBackDescription: {
    wantToSwipeBack: 'Would you like to see the previous spot?',
    swipeBack: 'You can swipe down to go back to the previous spots.',
    limit: '(up to two spots)',
  },
};
