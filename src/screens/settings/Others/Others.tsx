/*
 * Lists the app's terms, privacy policy, page about data and inquiry page as rows, each of which
 * opens its web address when pressed.
 */
import { Header } from '@/components/headers/Header';
import { ChatSupportIcon, DataIcon, NotesIcon, PrivacyIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingItem } from '@/screens/settings/parts/SettingItem';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { openUrl } from '@/utils/openUrl';
import { ABOUT_DATA, INQUIRY, PRIVACY_POLICY, TERMS } from '@/utils/urls';

/**
 * The rows appear in this order. `title` is both the message key and the React key, so no two
 * entries may share one. It is translated at render time, not here, since this array is built once
 * when the module loads.
 */
const PAGES = [
  { title: 'general.term.terms', Icon: NotesIcon, address: TERMS },
  { title: 'general.term.privacyPolicy', Icon: PrivacyIcon, address: PRIVACY_POLICY },
  { title: 'settings.others.itemAboutData', Icon: DataIcon, address: ABOUT_DATA },
  { title: 'settings.others.itemContactUs', Icon: ChatSupportIcon, address: INQUIRY },
] as const;

export const Others = () => (
  <SettingsPage header={<Header title={Translator.t('general.term.other')} />}>
    <RowGroup>
      {PAGES.map(({ title, Icon, address }) => (
        <SettingItem key={title} Icon={Icon} title={Translator.t(title)} onPress={() => openUrl(address)} />
      ))}
    </RowGroup>
  </SettingsPage>
);
