import { isIOS } from '@/platform/device';
import { askForReview } from '@/platform/appReview';

type ReviewModal = {
  show: () => void;
  setAppReviewedWithinSession: () => void;
  setAppReviewLastShowDate: () => void;
};

let reviewModal: ReviewModal | null = null;

/** Asks for a rating from code that holds no screen. The dialog is mounted once, beside the banners. */
export const AppReviewHelper = {
  setReviewModal(modal: ReviewModal | null) {
    reviewModal = modal;
  },

  /** For a user who asks for it in the settings: nothing counts as asked until a button is pressed. */
  showModal() {
    reviewModal?.show();
  },

  /** On the app's own initiative: by the system's prompt where there is a good one. */
  showNative() {
    reviewModal?.setAppReviewLastShowDate();
    if (isIOS) askForReview().catch(() => {});
    reviewModal?.setAppReviewedWithinSession();
    if (!isIOS) reviewModal?.show();
  },
};
