import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';

export const LeftCloseHeader = ({ title }: { title?: string }) => {
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const onPress = () => {
    logClick('back');
    navigation.goBack();
  };
  return <BasicHeader title={title} iconType="close" onPressBack={onPress} />;
};
