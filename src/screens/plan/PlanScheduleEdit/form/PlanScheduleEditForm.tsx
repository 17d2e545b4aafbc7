import { DangerButton } from '@/screens/plan/DangerButton';
import { IconList } from '@/screens/plan/PlanScheduleEdit/form/IconList';
import { ImageCard } from '@/screens/plan/PlanScheduleEdit/form/ImageCard';
import { Memo } from '@/screens/plan/PlanScheduleEdit/form/Memo';
import { Price } from '@/screens/plan/PlanScheduleEdit/form/Price';
import { Title } from '@/screens/plan/PlanScheduleEdit/form/Title';
import { SpotList } from '@/screens/plan/PlanScheduleEdit/place/SpotList';
import { TimeCard } from '@/screens/plan/PlanScheduleEdit/time/TimeCard';

/** Each section reads only its own fields from the store, so a key typed into one draws no other anew. */
export const PlanScheduleEditForm = ({ onPressDelete }: { onPressDelete?: () => void }) => (
  <>
    <Title />
    <TimeCard />
    <SpotList />
    <Memo />
    <IconList />
    <ImageCard />
    <Price />
    {onPressDelete && <DangerButton text="plan.top.schedulePage.deleteSchedule" onPress={onPressDelete} />}
  </>
);
