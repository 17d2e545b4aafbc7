/*
 * Provides the English text for viewing, editing and sharing a profile. Three levels of visibility
 * run through it: everyone, friends only, and private. They are worded separately for the choice,
 * the setting and the QR sharing screen, so a change to one level's meaning touches several
 * groups.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The key 'qr-share' needs its quotes because a hyphen is not allowed in a bare property name, and
 * it must be read as profile['qr-share'], not with a dot. The changePrivateAlert description names
 * the effects of going private, including a follower count reset to 0, so it has to match what the
 * change really does.
 */
export const profile: Messages['profile'] = {
  changeNickname: {
    nameValidation: 'Full size 10 characters or half size less than 20 characters',
  },
  changePublick: {
    connectWithEveryone: 'Connect with everyone',
    connectWithFriends: 'Connect with friends only',
    useOnlyYourself: 'Use it on your own',
  },
  editProfile: {
    publicationSetting: 'Account privacy',
    editProfile: 'Edit profile',
    changePhoto: 'Change photo',
    nickname: 'Nickname',
    snsAccountName: 'Social media accounts',
    pilvo: 'PILVO',
    privateInfomation: 'Private information',
    gender: 'Gender',
    age: 'Age',
    updated: 'Profile updated',
    changePrivateAlert: {
      title: 'Make private?',
      description:
        'If you make your account "private",\nno one will be able to see your Wants to Go or Visited lists.\n\nAdditionally, your follower count will be reset to 0.\n\nAre you sure you want to make this change?',
    },
  },
  setting: {
    everyOne: 'Open to everyone',
    btnOpenWeb: 'Web profile',
    connectedWithFriends: 'Friends only',
    private: 'Private',
  },
  'qr-share': {
    title: 'Share profile',
    friendOnly: 'Only to those who have given permission\nyou can share your saved spots',
    private: 'The spots you saved are\nno one can confirm',
  },
  updateProfileImage: {
    takeAPhoto: 'Take a photo',
    chooseFromPhotoLibrary: 'Choose from photo library',
    deleteCurrentPhoto: 'Delete current photo',
  },
};
