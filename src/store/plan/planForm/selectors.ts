import type { RootState } from '@/store/rootReducer';

/** Whether the user has changed the form since a plan filled it. What others have saved since doesn't count. */
export function selectIsChangedEdit({ plan }: RootState) {
  const { title, overview, coverImage, original } = plan.planForm;
  return !!original && (title !== original.title || overview !== original.overview || !!coverImage);
}
