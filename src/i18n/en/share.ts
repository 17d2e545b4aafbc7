/*
 * Supplies the English text for everything between users: following, blocking, direct messages,
 * invitations, comparing want-to-go and visited spots, and matching by taste. Unlike a plain list
 * of strings, it also builds the invitation texts from PILVO_LP, so this module needs that import
 * at run time. Values come in at two moments: the download address is inserted when the module
 * loads, while names, IDs and counts stay as %{...} markers for the code that shows the text.
 * Several messages describe rules of the app, such as messaging needing a mutual follow, and must
 * change along with those rules.
 */
import type { Messages } from '@/i18n/messages';
import { PILVO_LP } from '@/utils/urls';

/**
 * In the backtick strings, ${PILVO_LP} is replaced by JavaScript, but %{display_name} and
 * %{PILVO_ID} pass through untouched; turning % into $ would make them variables that do not exist
 * here. withNullName is for a sender without a name and needs just the ID. In withName and
 * confirmUnfollowWithMsg, %{display_name} occurs twice, so filling must replace both. As
 * showResults words it, 40 spots swiped by both with 10 marked "Want to go" by both gives 25%,
 * which is shown; 4 of 40 is exactly 10% and does not exceed the limit in matchRate.
 */
export const share: Messages['share'] = {
  action: {
    pin: 'Pin (displayed in the top)',
    unfollow: 'Unfollow',
  },
  block: {
    block: 'Block',
    report: 'Report',
    confirm:
      "If you block this person, you can no longer follow each other or see each other's want-to-go and visited lists. They won't be told.\n\nBlock this person?",
    unblock: 'Unblock',
  },
  dm: {
    letsStart: "Let's start with mutual follwers",
    youCanInitiateMessages: 'You can message with friends who are following each other.',
    letsTellThemLetsGoHere: 'Say "Let\'s go here!"',
    youCanMessage: 'You can message directly with friends you are mutually following.',
    startMessage: 'Start a message',
    createNewMessage: 'Create a new message',
    spotHasBeenShared: 'The spot has been shared.',
    photoHasBeenSent: 'Photo has been sent.',
    choosePhotos: 'Choose photos',
    shareSpots: 'Share spots',
    selectSpotsToSend: 'Select spots to send',
    enableIfF2F: 'Only in the case of mutual follow,\ndirect messaging is possible',
  },
  empty: {
    noSpot: 'No spot that friends want to go yet',
    friendsSeemsToBeFinding: 'Your friend seems to be still looking for places to go',
    increase: 'Find more places you both want to go',
    thereIsNoCommon: 'You have no want-to-go spots in common yet.\nTry saving more places you like.',
    friendsHaveNotVisited: "Your friend hasn't added any visited spots yet",
    noCommon: 'No spots you have both visited yet',
  },
  find: {
    emptyTitle: 'If you want to follow your friends, share PILVO',
    emptyText: 'Followers are displayed here.',
    tellFriend: 'Share to friends',
  },
  followRequest: {
    receiveFollowRequest: 'A follow-up request has been received (%{request_count})',
    allowOthersFollowed: 'Allow other people to follow you?',
    doYouFollow: 'Do you want to follow the other party?',
    followed: 'Followed',
    denied: 'Denied',
    requestSent: 'Request sent',
    doFollowRequest: 'Send follow request',
    followRequesting: 'Sending follow request',
  },
  help: {
    usage1Title: '[How to use ①]\nFollow people with similar tastes',
    usage1Text: 'Follow people with similar tastes from "Find" and let their want-to-go spots give you ideas.',
    usage2Title: '[How to use ②]\nPick your next outing together',
    usage2Text:
      'Open a friend\'s want-to-go list and tap "Common" to see the places you both want to visit. Your next trip may be among them.',
    aboutColorMarkTitle: 'What the colored marks mean',
    aboutColorMarkText: 'Someone you follow has added new want-to-go or visited spots.',
  },
  invitation: {
    tellYourId: 'Share your ID',
    copyId: 'Copy ID',
    sendOnLINE: 'Send on LINE',
    tellToFriend: 'Share PILVO with friends',
    copyUrl: 'Copy URL',
    copiedId: 'Copied ID',
    copiedUrl: 'Copied URL',
    sharedMessage: {
      withName: `You have received the ID for PILVO from %{display_name}!\n\n【%{display_name}'s ID】\n%{PILVO_ID}\n\nPILVO - Plan App for Going out & Traveling\nDownload URL\n${PILVO_LP}`,
      withNullName: `Your friend has shared their PILVO ID with you!\n\n【Your friend's ID】\n%{PILVO_ID}\n\nPILVO - Plan App for Going out & Traveling\nDownload URL\n${PILVO_LP}`,
    },
    sharedUrl: `PILVO - Plan App for Going out & Traveling\n${PILVO_LP}`,
    downloadUrl: 'Download URL',
  },
  label: {
    common: 'Common',
  },
  map: {
    displayingPilvo: 'Showing where %{display_name} wants to go.',
    displayingVisited: 'Showing where %{display_name} visited.',
    displayingMatchedPilvo: 'Displaying spots where "Two in Common" wants to go.',
    displayingMatchedVisited: 'Displaying spots where "Two in Common" visited.',
    displayingFriendsRatings: "Displaying friends' ratings",
  },
  matching: {
    title: 'Automatic matching person with close taste',
    emptyTitle: 'No matches found',
    emptyText: 'To find a match, swipe through more spots!',
    swipe: 'Swipe',
    result: 'Result',
    follow: 'Follow people whose tastes are similar to yours. You will find even more spots you would like.',
    notBeNotifiedOther: 'Matching results will not be notified to the other party',
    automaticPreferenceMatching: 'Automatic preference matching',
    lookingSimular: 'Looking for someone with similar tastes.',
    calcMethod: 'Matching Calculation Method',
    showResults:
      'Of all the spots you have both swiped, the match rate is the share that you both marked as "Want to go".',
    matchRate: '*Only if the match rate exceeds 10% will be displayed.',
  },
  text: {
    confirmUnfollowWithMsg:
      'Would you like to unfollow %{display_name}?\n\nPlease note that you will not be able to use the message function once you have unfollowed %{display_name}.',
    confirmUnfollow: 'Would you like to unfollow %{display_name}?',
    onlyFriendAlert: 'This account is private account',
    requiredRequest: 'Send a follow request first. Once it is accepted, you can see their lists.',
    approvedRequest: 'Approved',
    privateAlert: 'This account is private',
    cantSeeSpot: "You can't see their want-to-go and visited lists.",
    removeFollower: 'Remove',
  },
  top: {
    try: 'Try it out',
    followingEmptyTitle: "Let's start following people",
    followingEmptyText: 'Look for people with similar tastes in "Find".',
  },
};
