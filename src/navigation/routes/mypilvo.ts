/*
 * Defines the screens around the user's saved spots: the tabbed main screen, the folders, and two
 * parallel sets of filter pages, one for the whole list and one for a single folder. Both sets
 * come from the same module and are built by a helper that makes the complete table entry. The
 * folder set carries the folder through each of its pages, and in both sets the area page also
 * needs the region group that was picked.
 */
import type { Folder } from '@/api/operations/myPilvo';
import type { RegionGroup, Routes } from '@/navigation/routes/route';

/**
 * The lists that can be filtered. The main screen's `initialTab` adds 'plan' and 'playlist' to
 * these, so a tab value can't be passed to a filter page without narrowing it first.
 */
type SavedList = 'pilvo' | 'visited';

export type MypilvoParams = {
  'app/mypilvo/main':
    | {
        initialTab?: SavedList | 'plan' | 'playlist';
        /** External id of a plan to copy. */
        copyPlanExtId?: string;
        /** Tells two requests with the same content apart. */
        rand?: number;
      }
    | undefined;
  'app/mypilvo/filter-main': { type: SavedList };
  'app/mypilvo/filter-region-group': { type: SavedList };
  'app/mypilvo/filter-area': { type: SavedList; item: RegionGroup };
  /** In edit mode a folder is chosen for the given spots; `callback` runs once they are in it. */
  'app/mypilvo/folders':
    { isEdit: false } | { isEdit: true; spotIds: number[]; igspotIds: number[]; callback?: () => void };
  /** `callback` lets the list beneath load again after the folder was changed. */
  'app/mypilvo/folders/show': { folder: Folder; callback?: () => void };
  'app/mypilvo/folders/show/filter-main': { type: SavedList; folder: Folder };
  'app/mypilvo/folders/show/filter-region-group': { type: SavedList; folder: Folder };
  'app/mypilvo/folders/show/filter-area': { type: SavedList; folder: Folder; item: RegionGroup };
  'app/mypilvo/how-to-register-review': undefined;
};

/**
 * Shared by the filter entries below. Repeated calls give the same module, as `import()` loads a
 * module once.
 */
const filters = () => import('@/screens/mypilvo/savedFilters');

/**
 * Builds the table entry for one filter page without importing anything yet.
 * `filter('folderFilter', 'Area')` gives an entry whose `load` awaits the module and returns its
 * `folderFilter.Area`. `as const` keeps `hidesTabBar` at the literal type `true`; otherwise it
 * would widen to `boolean`, which `Route` doesn't accept.
 */
const filter = (of: 'mypilvoFilter' | 'folderFilter', page: 'Main' | 'RegionGroup' | 'Area') =>
  ({ load: async () => (await filters())[of][page], hidesTabBar: true }) as const;

export const mypilvoRoutes: Routes<MypilvoParams> = {
  'app/mypilvo/main': { load: async () => (await import('@/screens/mypilvo/MypilvoMain/MypilvoMain')).MypilvoMain },
  'app/mypilvo/filter-main': filter('mypilvoFilter', 'Main'),
  'app/mypilvo/filter-region-group': filter('mypilvoFilter', 'RegionGroup'),
  'app/mypilvo/filter-area': filter('mypilvoFilter', 'Area'),
  'app/mypilvo/folders': { load: async () => (await import('@/screens/mypilvo/FolderList/FolderList')).FolderList },
  'app/mypilvo/folders/show': {
    load: async () => (await import('@/screens/mypilvo/FolderScreen/FolderScreen')).FolderScreen,
  },
  'app/mypilvo/folders/show/filter-main': filter('folderFilter', 'Main'),
  'app/mypilvo/folders/show/filter-region-group': filter('folderFilter', 'RegionGroup'),
  'app/mypilvo/folders/show/filter-area': filter('folderFilter', 'Area'),
  'app/mypilvo/how-to-register-review': {
    load: async () => (await import('@/screens/mypilvo/HowToRegisterReview')).HowToRegisterReview,
  },
};
