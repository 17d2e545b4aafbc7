import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useAppDispatch } from '@/store/hooks';
import { orTell } from '@/store/tell';
import { updateUser, type ProfileUpdate } from '@/store/user/thunks';

/** Every step stores its answer at once, and goes on only if that worked and the user is still looking at it. */
export function useSaveStep() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return async (answer: ProfileUpdate, goOn: () => void) => {
    const isSaved = await dispatch(orTell(updateUser(answer)));
    if (isSaved && navigation.isFocused()) goOn();
    return isSaved;
  };
}
