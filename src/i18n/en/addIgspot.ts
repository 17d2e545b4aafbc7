import type { Messages } from '@/i18n/messages';

export const addIgspot: Messages['addIgspot'] = {
  action: {
    updateName: 'Change spot name',
    updateMap: 'Change location',
    updateGenre: 'Change genre',
    updateRegion: 'Change Prefecture',
  },
  confirm: {
    successfulLoading: 'Successful loading!',
    whosePostIsThis: 'Whose post is this?',
    othersPost: "Other's post",
    myPost: 'My post',
  },
  genre: {
    step4: 'Step 4: Select a genre',
    other: "Other/I don't know",
    updateHeader: 'Change genre to register',
    selectGenre: 'Select a genre',
  },
  importError: 'Loading error',
  importErrorDetail: 'Posts from private accounts or broken links cannot be loaded',
  location: {
    changeToThisLocation: 'Change to this location',
  },
  main: {
    title: 'Save your post from Instagram.',
    step1: 'Step 1: Load the Instagram post',
    howToImport: 'How to load',
    howTo1: '(1) Tap the share button on the post.',
    howTo2: '(2) Select "Copy link".',
    howTo3: '(3) Return to this screen of PILVO, select "Allow Paste".',
    privateAccount: '*Posts from private accounts cannot be loaded',
    openInstagram: 'Open Instagram',
    clickHereIfSuggest: 'If you have a spot you would like to see on PILVO,\nplease click here.',
    footerText1: 'If you save your Instagram posts to PILVO...',
    footerText2: 'they become a handy want-to-go list!',
    footerText3: 'You will be able to search for routes, Google search, and view maps!',
  },
  map: {
    help: 'Help',
    helpMessage:
      '1. If you are not sure of the place, enter a well-known place name nearby. You can change it later.\n2. If the map asks to open its own app, choose to stay on the web version.',
    step2: 'Step 2: Add map information',
    description: 'Find the location of the instagram post you registered for in step1!',
    submit: 'Register this location',
    updateDescription: "Find the location of the instagram post you're processing the registration",
    seeInstagramPosts: 'See Instagram posts',
    returnToPrevScreen: 'Return to previous screen',
    notInBrowser: "Places can't be registered from here in a browser.\nPlease use the app on your phone.",
  },
  nameEdit: {
    step3: 'Step 3: Edit spot name.',
    description: 'Part of the address may be included.\nPlease remove any unnecessary characters.',
  },
  region: {
    step5: 'Step 5: Select prefecture',
    selectPrefecture: 'Select prefecture',
  },
  text: {
    changedSpotInfo: 'Spot information changed',
  },
};
