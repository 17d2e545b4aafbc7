/*
 * Mounts the review dialog and hands its controls to a helper outside React, so that code without
 * a component can open it. While mounted it registers a function that shows it, together with the
 * store actions that record a request. The two buttons then close it and write different records:
 * postponing counts for the session only, supporting also marks the app as reviewed.
 */
import { useEffect, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { AppReviewHelper } from '@/components/appReview/AppReviewHelper';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { Dialog } from '@/components/overlays/Dialog';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { APP_INFO_IOS } from '@/platform/config';
import { isIOS } from '@/platform/device';
import { actions as appParamActions } from '@/store/appParam/slice';
import { setAppReviewLastShowDate } from '@/store/appParam/thunks';
import { useAppDispatch } from '@/store/hooks';
import { actions as spotsActions } from '@/store/spots/slice';
import { Color } from '@/theme/colors';
import { androidStoreUrl } from '@/utils/urls';

/**
 * Chosen once when the module loads, so a later change of `isIOS` has no effect on it.
 */
const storeUrl = isIOS
  ? `https://apps.apple.com/jp/app/id${APP_INFO_IOS.appStoreId}?mt=8&action=write-review`
  : androidStoreUrl;

/**
 * Wraps the dispatches so that they return nothing, as the helper's type expects.
 */
const useInjection = () => {
  const dispatch = useAppDispatch();
  return {
    setAppReviewed: () => void dispatch(appParamActions.setAppReviewed()),
    setAppReviewedWithinSession: () => void dispatch(spotsActions.setAppReviewedWithinSession(true)),
    setAppReviewLastShowDate: () => void dispatch(setAppReviewLastShowDate()),
  };
};

/** Thanks a contented user and asks for a review in the store. */
export const AppReviewModal = () => {
  const injection = useInjection();
  const [visible, setVisible] = useState(false);

  // When `injection` is a new object, the cleanup clears the old registration before the new one
  // is set. After unmounting, the helper holds null and its optional calls do nothing.
  useEffect(() => {
    AppReviewHelper.setReviewModal({ ...injection, show: () => setVisible(true) });
    return () => AppReviewHelper.setReviewModal(null);
  }, [injection]);

  // Also runs when the dialog is closed without a button, so dismissing it counts as postponing.
  const onPressLater = () => {
    setVisible(false);
    injection.setAppReviewedWithinSession();
  };

  // `hide` handles both outcomes, so the dialog closes even if the store can't be opened. The
  // records don't wait for that: they are written right after the call, whatever comes of it.
  const onPressSupport = () => {
    const hide = () => setVisible(false);
    Linking.openURL(storeUrl).then(hide, hide);
    injection.setAppReviewed();
    injection.setAppReviewedWithinSession();
  };

  return (
    <Dialog visible={visible} onClose={onPressLater} style={styles.card}>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('settings.cheerModal.thankyou')}
      </Text>
      <StarRating initialValue={5} maxCount={5} disabled style={styles.stars} starStyle={styles.star} />
      <Text textAlign="center" style={styles.text}>
        {Translator.t('settings.cheerModal.supportiveReview')}
      </Text>
      <View style={styles.buttons}>
        <BorderButton type="info" bold text={Translator.t('settings.cheerModal.seeYouLater')} onClick={onPressLater} />
        <Button type="primary" text={Translator.t('settings.cheerModal.support')} onClick={onPressSupport} />
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 24, borderRadius: 14 },
  stars: { marginVertical: 24 },
  star: { width: 36, height: 36, padding: 2 },
  text: { fontSize: 13, color: Color.GREY_900 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, width: '100%', marginTop: 32 },
});
