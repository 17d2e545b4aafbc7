/*
 * Shows one bus stop: the operator's alerts, then the stop's timetable as an embedded web page,
 * with a panel that explains how to read it. The id comes from the route, and `BusStop` uses it to
 * look the stop up in the store. The help button and the panel sit in different parts of `Page`,
 * so `BusStop` owns a ref which the panel receives and the button calls.
 */
import { useEffect, useRef, type RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { HelpIcon, ScheduleBusIcon } from '@/components/icons';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { HowToSheet } from '@/components/overlays/HowToSheet';
import { STRIP_HEIGHT, type SwipeablePanelHandle } from '@/components/overlays/SwipeablePanel';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { WebPane } from '@/platform/WebPane';
import { Alerts } from '@/screens/tie-up/QorvanBus/Alerts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAlert } from '@/store/qorvanBusStations/thunks';
import { Color } from '@/theme/colors';
import { ZUDOROVORIZ_HOW_TO_USE_TIMETABLE } from '@/utils/images';

/** A link to another stop returns to the page that is open, which then begins anew. */
export const QorvanBus = () => {
  // The id is also the key of `BusStop`. Going from stop 3 to stop 7 therefore mounts a new one,
  // and with it come a fresh scroll position, closed alerts and another fetch of the alerts.
  const { id } = useAppRoute<'qorvan-bus'>().params;
  return <BusStop key={id} id={id} />;
};

const BusStop = ({ id }: { id: number }) => {
  const dispatch = useAppDispatch();
  // The stop may be missing from the store, and nothing here loads it. The title then ends after
  // the fixed wording, and the timetable is left out.
  const stop = useAppSelector((state) => state.entities.qorvanBusStations[id]);
  const panelRef = useRef<SwipeablePanelHandle>(null);
  // Runs once per mount, as `dispatch` doesn't change. `void` drops what the dispatch returns,
  // because React takes an effect's return value for a cleanup function.
  useEffect(() => void dispatch(fetchAlert()), [dispatch]);

  return (
    <Page
      header={<BasicHeader title={Translator.t('campaign.siluna.busStop') + (stop?.name ?? '')} />}
      overlay={<QorvanBusSwipeablePanel panelRef={panelRef} />}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Alerts />
        <RowColumn style={styles.titleRow}>
          <ScheduleBusIcon style={styles.icon} />
          <Text role="heading" type="Sys/Headline3" color="GREY_900" style={styles.title}>
            {Translator.t('campaign.siluna.busSchedule')}
          </Text>
          <Touchable hitSlop={12} style={styles.help} onPress={() => panelRef.current?.open()}>
            <HelpIcon style={styles.icon} />
            <Text type="Sys/Caption" color="GREY_900">
              {Translator.t('general.term.howToUse')}
            </Text>
          </Touchable>
        </RowColumn>
        {!!stop?.url && (
          <View style={styles.timetable}>
            <WebPane source={{ uri: stop.url }} scrollEnabled={false} />
          </View>
        )}
      </ScrollView>
    </Page>
  );
};

/**
 * Drawn as the page's overlay, outside the `ScrollView`, so it doesn't scroll away with the
 * timetable.
 */
const QorvanBusSwipeablePanel = ({ panelRef }: { panelRef: RefObject<SwipeablePanelHandle | null> }) => {
  // Used twice: as the sheet's heading and as the picture's label, which is all a screen reader
  // gets of the picture.
  const title = Translator.t('campaign.siluna.howToUseTimetable');
  return (
    <HowToSheet panelRef={panelRef} title={title} color="#1B4A86">
      <Picture label={title} source={ZUDOROVORIZ_HOW_TO_USE_TIMETABLE} contentFit="contain" style={styles.howTo} />
    </HowToSheet>
  );
};

/**
 * The web pane has its own scrolling turned off and so needs a fixed height; the `ScrollView`
 * around it does the moving.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: STRIP_HEIGHT },
  titleRow: {
    gap: 6,
    minHeight: 44,
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Color.GREY_300,
  },
  icon: { width: 18, color: Color.GREY_800 },
  title: { flex: 1 },
  help: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  timetable: { height: 1300 },
  // On a short screen it gives way, and is still shown whole.
  howTo: { flexShrink: 1, width: '100%', aspectRatio: 358 / 519, marginBottom: 16 },
});
