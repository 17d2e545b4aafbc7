import { createContext, type ReactNode, useContext, useState } from 'react';

interface VisitedBadge {
  /** The region whose badge is shown. */
  regionId?: number;
  /** The card offers no way to the user's own lists. */
  mypageDisabled: boolean;
  openModal: (regionId: number, mypageDisabled?: boolean) => void;
  closeModal: () => void;
}

const VisitedBadgeContext = createContext<VisitedBadge>({
  mypageDisabled: false,
  openModal: () => {},
  closeModal: () => {},
});

export const useVisitedBadge = () => useContext(VisitedBadgeContext);

/** Lets any screen that saves a visit congratulate on the badge of the region. */
export const VisitedBadgeProvider = ({ children }: { children: ReactNode }) => {
  const [regionId, setRegionId] = useState<number>();
  const [mypageDisabled, setMypageDisabled] = useState(false);
  const openModal = (id: number, disabled = false) => {
    setRegionId(id);
    setMypageDisabled(disabled);
  };
  const closeModal = () => setRegionId(undefined);
  return (
    <VisitedBadgeContext value={{ regionId, mypageDisabled, openModal, closeModal }}>{children}</VisitedBadgeContext>
  );
};
