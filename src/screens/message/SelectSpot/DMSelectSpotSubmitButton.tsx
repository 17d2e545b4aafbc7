import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { Gradient } from '@/components/Gradient';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { contentsOfSpots } from '@/store/messages/records';
import { sendToRoom } from '@/store/messages/thunks';
import { createStyle } from '@/theme/theme';

/** Floats over the foot of the grid. */
export const DMSelectSpotSubmitButton = () => {
  const { disabled, onPressSubmit } = useInjection();
  const { bottom } = useSafeAreaInsets();
  return (
    <Gradient
      colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.4)']}
      pointerEvents="box-none"
      style={[styles.foot, { paddingBottom: 12 + bottom }]}
    >
      <Button
        type="primary"
        text={Translator.t('general.btn.send')}
        disabled={disabled}
        containerStyle={styles.button}
        onClick={onPressSubmit}
      />
    </Gradient>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { roomId, userId } = useAppRoute<'direct-message/select-spot/main'>().params;
  const checkedItems = useAppSelector(({ ui }) => ui.dmUserPage.basic.checkedItems);
  // For good: the button can still be pressed while its screen slides away.
  const hasSent = useRef(false);
  return {
    disabled: checkedItems.length === 0,
    onPressSubmit() {
      if (hasSent.current) return;
      hasSent.current = true;
      logEvent('click_submit');
      dispatch(sendToRoom(roomId, userId, contentsOfSpots(checkedItems)));
      navigation.goBackIfHere();
    },
  };
};

const styles = createStyle({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 12, paddingHorizontal: 16 },
  button: { minHeight: 48 },
});
