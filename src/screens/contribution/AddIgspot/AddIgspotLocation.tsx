import { useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { HelpIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { followAddress, NO_PAGE } from '@/screens/contribution/AddIgspot/shownPlace';
import { useStep } from '@/screens/contribution/AddIgspot/useStep';
import { OpenInstagramButton } from '@/screens/contribution/OpenInstagramButton';
import { StepTitle } from '@/screens/contribution/StepTitle';
import { AddSpotHelpModal } from '@/screens/plan/shared/AddSpotHelpModal';
import { MAP_SITE, SearchStatus, tellsPlaces } from '@/screens/plan/shared/mapSite';
import { MapSitePane } from '@/screens/plan/shared/MapSitePane';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

/** It names no iPhone, which the site would urge to change to its app. */
const IOS_USER_AGENT = 'Mozilla/5.0 AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148';

/** The guide opens by itself once on a device. */
const useFirstHelp = () => {
  const dispatch = useAppDispatch();
  const wasShown = useAppSelector(({ appParam }) => appParam.shownRegisterIgByMap);
  const [visible, setVisible] = useState(!wasShown && tellsPlaces());
  useEffect(() => {
    if (!wasShown) dispatch(actions.setShownRegisterIgByMap());
  }, [dispatch, wasShown]);
  return { visible, onClose: () => setVisible(false) };
};

const useInjection = () => {
  const navigation = useAppNavigation();
  const showActionSheet = useActionSheet();
  const step = useStep('location');
  const [{ searchStatus, gmOriginUrl, place }, onAddress] = useReducer(followAddress, NO_PAGE);
  const openPost = () => openUrl(step.spot.igOriginUrl);
  return {
    step,
    searchStatus,
    onAddress,
    submit: {
      text: Translator.t(step.isNew ? 'addIgspot.map.submit' : 'addIgspot.location.changeToThisLocation'),
      disabled: !place,
      onPress() {
        logEvent('onclick_submit');
        if (place) step.submit({ ...place, gmOriginUrl });
      },
    },
    onPressBack() {
      if (!step.isNew) return navigation.goBack();
      showActionSheet([
        { text: Translator.t('addIgspot.map.seeInstagramPosts'), onPress: openPost },
        { text: Translator.t('addIgspot.map.returnToPrevScreen'), onPress: navigation.goBackIfHere },
      ]);
    },
    onPressInstagram() {
      logEvent('confirm_instagram');
      openPost();
    },
    onPressHelp: () => alert(Translator.t('addIgspot.map.help'), Translator.t('addIgspot.map.helpMessage')),
  };
};

/** The user finds the post's place on the map site. */
export const AddIgspotLocation = () => {
  const { step, searchStatus, submit, ...on } = useInjection();
  const help = useFirstHelp();
  return (
    <Page
      header={
        <BasicHeader
          title={step.headerTitle}
          renderRight={() => (
            <HeaderButton Icon={HelpIcon} label={Translator.t('addIgspot.map.help')} onPress={on.onPressHelp} />
          )}
          onPressBack={on.onPressBack}
        />
      }
      overlay={<LoadingOverlay visible={step.loading} />}
    >
      <View style={styles.instruction}>
        <StepTitle
          title={step.title}
          right={
            <OpenInstagramButton
              text={Translator.t('general.btn.confirm')}
              style={styles.post}
              onPress={on.onPressInstagram}
            />
          }
        />
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t(step.isNew ? 'addIgspot.map.description' : 'addIgspot.map.updateDescription')}
        </Text>
      </View>
      <MapSitePane
        initialUrl={`${MAP_SITE}/`}
        userAgent={isIOS ? IOS_USER_AGENT : undefined}
        status={searchStatus}
        submit={searchStatus === SearchStatus.place ? submit : undefined}
        onAddress={on.onAddress}
        onFailure={(name) => logEvent('error', { screen: 'app/add-igspot/location', name })}
      />
      <AddSpotHelpModal {...help} />
    </Page>
  );
};

const styles = createStyle({
  instruction: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  post: { minHeight: 30, paddingVertical: 0, paddingHorizontal: 10 },
});
