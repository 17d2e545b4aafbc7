import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { Explanation } from '@/screens/message/parts/Explanation';
import { useAppSize } from '@/theme/useAppSize';

const useEmptyArea = () => ({ height: useAppSize().height - 150 });

export const BGNoRooms = () => {
  const navigation = useAppNavigation();
  const onPress = () => {
    logEvent('click_find_friend');
    navigation.navigate('app/share/main', { tab: 'find' });
  };
  return (
    <Explanation
      title="share.dm.letsStart"
      picture="mutualFollowing"
      text="spot.sendDm.canExchangeMessages"
      button={{ text: 'spot.sendDm.findFriends', onPress }}
      style={useEmptyArea()}
    />
  );
};

export const BGNoMessages = () => {
  const navigation = useAppNavigation();
  const onPress = () => {
    logEvent('click_start_dm');
    navigation.navigate('direct-message/creation');
  };
  return (
    <Explanation
      title="share.dm.letsTellThemLetsGoHere"
      picture="conversation"
      text="share.dm.youCanMessage"
      button={{ text: 'share.dm.startMessage', onPress }}
      style={useEmptyArea()}
    />
  );
};
