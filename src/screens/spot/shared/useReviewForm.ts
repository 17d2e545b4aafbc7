import { useAppNavigation } from '@/components/navigation/useAppNavigation';

type Place = { spotId: number; isCommonStack?: boolean };

/** Gives a function that opens the form for the user's own visit. Whoever shows the review is told once it is saved. */
export const useReviewForm = ({ spotId, isCommonStack }: Place) => {
  const navigation = useAppNavigation();
  return (savedCallback?: () => void) =>
    navigation.navigate('common', {
      screen: 'spot/review',
      params: { spotId, isFromCommonStack: !!isCommonStack, savedCallback },
    });
};
