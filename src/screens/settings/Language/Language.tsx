import { useState } from 'react';
import { BackSaveHeader } from '@/components/headers/BackSaveHeader';
import { Translator, type Locale } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { restartApp } from '@/platform/restart';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingItem } from '@/screens/settings/parts/SettingItem';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { persistor } from '@/store/store';

/** Each in its own words, so that it is found from any other. */
const LANGUAGES: Record<Locale, string> = {
  ja: '日本語',
  en: 'English',
  'zh-Hans': '简体中文',
  'zh-Hant': '繁體中文',
  ko: '한국어',
};

export const Language = () => {
  const { locale, disabled, onChangeLocale, onPressSave } = useInjection();
  const title = Translator.t('settings.language.itemLanguage');
  return (
    <SettingsPage header={<BackSaveHeader title={title} disabled={disabled} onPressSave={onPressSave} />}>
      <RowGroup role="radiogroup" aria-label={title}>
        {Object.entries(LANGUAGES).map(([code, name]) => (
          <SettingItem key={code} title={name} checked={code === locale} onPress={() => onChangeLocale(code)} />
        ))}
      </RowGroup>
    </SettingsPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const showSheet = useActionSheet();
  const stored = useAppSelector(({ appParam }) => appParam.locale);
  const [locale, setLocale] = useState(stored);

  const restart = async () => {
    logEvent('save_lang', { locale });
    dispatch(actions.setLocale(locale));
    dispatch(actions.setRevokeItalLink(true));
    await persistor.flush();
    await restartApp();
  };

  return {
    locale,
    disabled: locale === stored,
    onChangeLocale: setLocale,
    onPressSave: () =>
      showSheet([{ text: Translator.t('settings.language.restart'), onPress: restart }], {
        title: Translator.t('settings.language.itemRestart'),
      }),
  };
};
