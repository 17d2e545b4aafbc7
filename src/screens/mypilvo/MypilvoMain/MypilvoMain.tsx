/*
 * Chooses between the full page and the invitation by the user's `is_profile_edited` flag, and
 * changes over when the store does.
 */
import { BeforeEdited } from '@/screens/mypilvo/MypilvoMain/BeforeEdited';
import { Default } from '@/screens/mypilvo/MypilvoMain/Default';
import { useAppSelector } from '@/store/hooks';

export const MypilvoMain = () =>
  useAppSelector(({ user }) => user.user.is_profile_edited) ? <Default /> : <BeforeEdited />;
