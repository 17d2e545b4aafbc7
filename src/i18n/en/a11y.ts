import type { Messages } from '@/i18n/messages';

/** Names of controls that show only a picture, for screen readers. */
export const a11y: Messages['a11y'] = {
  showPassword: 'Show password',
  clearHistory: 'Clear search history',
  searchGuide: 'How to search',
  hidePassword: 'Hide password',
  previousPhoto: 'Previous photo',
  nextPhoto: 'Next photo',
  enlargePhoto: 'Enlarge photo',
  cover: 'Cover image %{number}',
  removePhoto: 'Remove photo',
  startTime: 'Start time',
  endTime: 'End time',
  hour: 'Hour',
  minute: 'Minute',
  showInCalendar: 'Show in calendar',
  playVideo: 'Play video',
  loading: 'Loading',
  pinned: 'Pinned',
  selectSpots: 'Select spots',
  sendByMessage: 'Send by message',
  folderMenu: 'Folder menu',
  shareProfile: 'Share profile',
  nope: 'Not interested',
  settings: 'Settings',
  notices: 'Notifications',
};
