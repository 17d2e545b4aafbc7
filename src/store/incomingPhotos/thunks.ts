import { captureException } from '@/platform/crashReports';
import type { PickedPhoto } from '@/platform/photos';
import { actions } from '@/store/incomingPhotos/slice';
import type { AppThunk } from '@/store/store';
import { showErrorBanner } from '@/utils/AlertHelper';

export interface Errand {
  /** Null when the user cancels. */
  pick: () => Promise<PickedPhoto[] | null>;
  /**
   * Converts the photos and puts them into the form, as long as they are wanted there. False if one came to nothing: the
   * user has then been told.
   */
  put: (photos: PickedPhoto[], isWanted: () => boolean) => Promise<boolean>;
  /** For a failure of either. */
  tellFailure?: (error: unknown) => void;
}

let lastId = 0;
/** By delivery, whether all went well. */
const outcomes = new Map<number, Promise<boolean>>();

function tellGenerally(error: unknown) {
  captureException(error);
  showErrorBanner();
}

/**
 * Brings photos into a form, which takes seconds: an iPhone's picker closes before they have come from iCloud, and each is
 * written anew. The form's save waits for them by `photosAreIn`.
 */
export const bringPhotos =
  (form: string, { pick, put, tellFailure = tellGenerally }: Errand): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const delivery = { id: (lastId += 1), form };
    const isWanted = () => getState().incomingPhotos.some(({ id }) => id === delivery.id);

    async function run() {
      const photos = await pick();
      if (!photos || !isWanted()) return true;
      dispatch(actions.handOver(delivery));
      return put(photos, isWanted);
    }

    dispatch(actions.begin(delivery));
    const outcome = run().catch((error) => {
      if (isWanted()) tellFailure(error);
      return false;
    });
    outcomes.set(delivery.id, outcome);
    await outcome;
    outcomes.delete(delivery.id);
    dispatch(actions.end(delivery));
  };

/** For a save: waits for the photos that are on their way into the form. False if one came to nothing, as the user knows. */
export const photosAreIn =
  (form: string): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const coming = getState().incomingPhotos.filter((delivery) => delivery.form === form);
    return !(await Promise.all(coming.map(({ id }) => outcomes.get(id)))).includes(false);
  };
