import { IgOfficializeModal } from '@/screens/discover/HomeModals/IgOfficializeModal';
import { QuickGuideModal } from '@/screens/discover/HomeModals/QuickGuideModal';
import { SpNotificationModal } from '@/screens/discover/HomeModals/SpNotificationModal';
import { TutorialModal } from '@/screens/discover/HomeModals/TutorialModal';
import { useAnnouncements } from '@/screens/discover/HomeModals/useAnnouncements';
import { useQuickGuide } from '@/screens/discover/HomeModals/useQuickGuide';

type Props = {
  /** The index of the deck's first card not yet passed. */
  currentIndex: number;
};

/** What the home screen has to tell when it opens, one after the other. */
export const HomeModals = ({ currentIndex }: Props) => {
  const { announcement, onPressCloseTutorial, onCloseNews, onPressShowMoreOfficialize, onPressShowMoreSpNotification } =
    useAnnouncements();
  const quickGuide = useQuickGuide(currentIndex);
  return (
    <>
      <TutorialModal visible={announcement === 'tutorial'} onClose={onPressCloseTutorial} />
      <IgOfficializeModal
        visible={announcement === 'officialized'}
        onClose={onCloseNews}
        onClickShowMore={onPressShowMoreOfficialize}
      />
      <SpNotificationModal
        visible={announcement === 'notification'}
        onClose={onCloseNews}
        onClickShowMore={onPressShowMoreSpNotification}
      />
      <QuickGuideModal
        visible={quickGuide.isShowQuickGuide}
        onClose={quickGuide.onCloseQuickGuide}
        onPresAreaAndSpot={quickGuide.onPresAreaAndSpot}
        onPressNear={quickGuide.onPressQuickGuideNear}
        onPressSwipe={quickGuide.onPressQuickGuideSwipe}
        onPressMatome={quickGuide.onPressQuickGuideMatome}
        onPressPlan={quickGuide.onPressQuickGuidePlan}
        onPressReview={quickGuide.onPressQuickGuideReview}
        onPressNever={quickGuide.onPressQuickGuideNever}
      />
    </>
  );
};
