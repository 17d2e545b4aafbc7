import { useDispatch } from 'react-redux';
import { useApplicationStartRunning } from '@/app/useApplicationStartRunning';
import { AppReviewModal } from '@/components/appReview/AppReviewModal';
import { GlobalAlert } from '@/components/overlays/GlobalAlert';
import { RootNavigator } from '@/navigation/RootNavigator';
import { AuthProvider } from '@/platform/identity/AuthProvider';
import type { AppDispatch } from '@/store/store';

type Props = {
  /** The offline or the maintenance page lies over it. */
  isCovered: boolean;
};

export const MainContent = ({ isCovered }: Props) => {
  // Not `useAppDispatch`: what runs here goes on from one user to the next.
  const { loading } = useApplicationStartRunning(useDispatch<AppDispatch>(), isCovered);
  return (
    <>
      <AuthProvider>
        <RootNavigator appLoading={loading} isCovered={isCovered} />
      </AuthProvider>
      <GlobalAlert />
      <AppReviewModal />
    </>
  );
};
