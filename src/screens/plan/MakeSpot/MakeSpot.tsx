import { Page } from '@/components/page/Page';
import { ScheduleMakeSpotHeader } from '@/screens/plan/MakeSpot/ScheduleMakeSpotHeader';
import { ScheduleMakeSpotWebView } from '@/screens/plan/MakeSpot/ScheduleMakeSpotWebView';

/** For a place that the app's own search doesn't know: it is taken from the map site. */
export const MakeSpot = () => (
  <Page safe="both" header={<ScheduleMakeSpotHeader />}>
    <ScheduleMakeSpotWebView />
  </Page>
);
