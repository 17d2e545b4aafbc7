/*
 * Shows web pages inside the app under a titled header, one with its title and address from the
 * route and one with both fixed here.
 */
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { outsideAddress } from '@/platform/config';
import { WebPane } from '@/platform/WebPane';
import { TitledPage } from '@/screens/campaign/TitledPage';

/**
 * The route's params are spread as props, so they must carry both `title` and `url`.
 */
export const CampaignGuide = () => <WebPage {...useAppRoute<'campaign/guide'>().params} />;

/** The island's own site for visitors. */
export const Brisqa = () => (
  <WebPage title={Translator.t('campaign.velora.brisqaBtn')} url={outsideAddress('BRISQA')} />
);

const WebPage = ({ title, url }: { title: string; url: string }) => (
  <TitledPage title={title}>
    <WebPane source={{ uri: url }} style={{ flex: 1 }} />
  </TitledPage>
);
