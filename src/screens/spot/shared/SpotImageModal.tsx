type Props = {
  url?: string;
  /** With an account name, and only on a spot's page, the picture's owner is named. */
  snsAccountName?: string;
  snsOwnerUrl?: string;
  spotId?: number;
  visible: boolean;
  hideRepublicationText?: boolean;
  /** Every way of closing asks for it; the viewer never closes itself. */
  onClick: () => void;
};

/** One picture on the whole screen. */
export const SpotImageModal = (_: Props) => null;
