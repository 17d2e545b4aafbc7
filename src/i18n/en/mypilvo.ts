/*
 * Supplies the English text for the user's own page, with its want-to-go, Top Picks, itinerary and
 * visited tabs and the folders that group saved spots. Most entries are labels, results of an
 * action, or hints for an empty tab. The folder texts matter most, because they tell the user what
 * a deletion takes away.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Removing a spot from a folder, deleting the spot itself and deleting a folder are three separate
 * actions: confirmDeleteSpot warns that reviews are lost too, whereas confirmDeleteFolder promises
 * that the spots remain. Swapping those texts would mislead the user about data loss. Both
 * selectedLimit and selectedCount use %{number}, but for the maximum and the current count: 3
 * gives "Selected spots: 3" in the second. In tabsFolder, createdFolder reports a finished action,
 * while createdNewFolder is the prompt to create one. The hint in planTab.emptySubText quotes the
 * label in create, so change them together.
 */
export const mypilvo: Messages['mypilvo'] = {
  common: {
    copiedPilvoID: 'PILVO ID Copied',
    pinnedSpot: 'Spot pinned',
  },
  dummy: {
    letsCompleteProfile: 'Complete your profile to start using My Page!',
    proceedToProfileSetting: 'Set up profile',
  },
  fanModal: {
    suggestSpot: 'Publication Request',
    suggestMtome: 'Suggest Top Picks',
    saveInstagram: 'Save Instagram post',
    howToRegisterReview: 'How to review a visit',
  },
  folders: {
    enterFolderName: 'Enter the folder name',
    changeFolderName: 'Change the folder name',
    deleteFolder: 'Delete folder',
    deleteTheSpotItself: 'Delete the spot itself',
    deleteFromTheFolder: 'Delete from the folder',
    spotsAreNotSelected: 'Spots are not selected',
    deleteSpot: 'Delete spot',
    confirmDeleteSpot:
      'If you delete the spot, you will also delete the previously filled reviews. The data cannot be restored, is that okay?',
    confirmDeleteFolder:
      'Is it okay to delete this folder?\n(Please be assured that the spot itself will not be deleted)',
    selectedLimit: 'There are up to %{number} spots that can be selected at once.',
    selectedCount: 'Selected spots: %{number}',
    empty: {
      letsAddSpots: "Let's add spots right away!",
      howToAdd: "Here's how to add spots to a folder",
    },
  },
  likeMap: {
    title: 'Displaying spots you want to go',
  },
  likeTab: {
    emptyTitle: 'Find places you want to go!',
    emptyText: 'Spots you give a "♡" are saved here.',
  },
  matomeTab: {
    emptyTitle: 'Save the Top Picks you want to come back to',
  },
  planTab: {
    emptyTitle: 'Plan your next trip!',
    emptySubText: 'Tap "Create itinerary" to get started!',
    create: 'Create itinerary',
    dateUndecided: 'Date undecided',
    deletePlan: 'Delete itinerary',
    deletedPlan: 'Itinerary deleted',
  },
  selectSpot: {
    addToFolder: 'Add to folder',
  },
  tabsFolder: {
    createdFolder: 'Folder created',
    selectFolderToSave: 'Select a folder to save',
    createdNewFolder: 'Create a new folder',
    addedToFolder: 'Added to folder',
    folderList: 'Folder List',
    deletedFolder: 'Folder deleted',
    changedFolderName: 'Folder name changed',
  },
  top: {
    createFolderModal: {
      title: 'Create a folder',
      example: 'e.g. Summer in Okinawa\ne.g. Weekend cafes',
    },
    savedPlan: 'Itinerary saved',
  },
  visitedFilter: {
    orderDate: 'Newest day evaluated',
    orderRate: 'Star rating (☆5 → ☆1)',
  },
  visitedMap: {
    title: 'Displaying spots where you have visited',
  },
  visitedTab: {
    emptyTitle: "Keep track of where you've been!",
    emptyText: 'Spots you mark as "Visited" appear here.',
  },
};
