import type { Messages } from '@/i18n/messages';

export const attrs: Messages['attrs'] = {
  allowLocation: {
    accountRegistrationComplete: 'Account registration is complete.',
    turningOn: 'Turning on location services\nwill make it more convenient.',
    findNearby: 'Find nearby spots right away',
    suggestingNewly: 'Suggesting newly opened spots nearby',
    youCanChangeThiSettingLater: 'You can change this setting later.',
  },
  avatar: {
    setPhoto: "Let's set a photo",
    chooseTheList: 'Or, choose from the list',
    doYouChangePhoto: 'Do you want to change the photo?',
    changeTheSelectedPhoto: 'Change from the list to the selected photo.',
  },
  main: {
    whatYourName: 'What is your nickname?',
    enterNickname: 'Enter your nickname',
    validation: 'Up to 20 letters and digits, or 10 full-width characters',
  },
  segment: {
    tellMeMore: 'Tell me a little more about you',
    helloWithName: 'Hello, %{name}!',
  },
};
