import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions, type VisitedReviewFormState } from '@/store/visitedReviewForm/slice';

/** One field of the review, so that typing draws neither photos nor calendar again. Setting it counts as an edit. */
export function useReviewField<Name extends keyof VisitedReviewFormState>(name: Name) {
  const dispatch = useAppDispatch();
  const value = useAppSelector(({ visitedReviewForm }) => visitedReviewForm[name]);
  const setValue = (next: VisitedReviewFormState[Name]) =>
    void dispatch(actions.setFormState({ [name]: next, isEdited: true }));
  return [value, setValue] as const;
}
