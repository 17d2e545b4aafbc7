import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { PLAN_FORM } from '@/store/plan/planForm/slice';
import type { RootState } from '@/store/rootReducer';

/** Whether the user has changed the form since a plan filled it. What others have saved since doesn't count. */
export function selectIsChangedEdit(state: RootState) {
  const { title, overview, coverImage, original } = state.plan.planForm;
  const hasOtherCover = !!coverImage || selectArePhotosComing(state, PLAN_FORM);
  return !!original && (title !== original.title || overview !== original.overview || hasOtherCover);
}
