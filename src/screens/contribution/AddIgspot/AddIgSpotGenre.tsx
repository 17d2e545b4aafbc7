import { logEvent } from '@/platform/analytics';
import { StepPage } from '@/screens/contribution/AddIgspot/StepPage';
import { useStep } from '@/screens/contribution/AddIgspot/useStep';
import { SingleGenreSelectPanel } from '@/screens/contribution/SingleGenreSelectPanel';

export const AddIgSpotGenre = () => {
  const step = useStep('genre');

  const choose = (genreId?: number) => {
    if (genreId && !step.isNew) logEvent('update_instagram_spot');
    step.submit({ genreId });
  };

  return (
    <StepPage step={step} onPressSkip={() => choose()}>
      <SingleGenreSelectPanel selectedId={step.isNew ? undefined : step.spot.genreId} onPressGenre={choose} />
    </StepPage>
  );
};
