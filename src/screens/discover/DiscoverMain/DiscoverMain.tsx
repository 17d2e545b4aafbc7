import { useState } from 'react';
import { DiscoverContent } from '@/screens/discover/DiscoverContent/DiscoverContent';
import { DiscoverMainPageTemplate } from '@/screens/discover/DiscoverMain/DiscoverMainPageTemplate';
import { useHomeStart } from '@/screens/discover/DiscoverMain/useHomeStart';
import { HomeHeader } from '@/screens/discover/HomeHeader/HomeHeader';
import { HomeModals } from '@/screens/discover/HomeModals/HomeModals';

export const DiscoverMain = () => {
  const [currentIndex, setCurrentIndex] = useState(0);
  useHomeStart();
  return (
    <DiscoverMainPageTemplate
      Header={<HomeHeader currentIndex={currentIndex} />}
      Modals={<HomeModals currentIndex={currentIndex} />}
      Content={<DiscoverContent onChangeCurrentIndex={setCurrentIndex} />}
    />
  );
};
