/*
 * Lays out the profile editor: photo, nickname, who may see the lists, account names, and the
 * private details. It holds no state of its own: `useInjection` supplies the merged form and the
 * handlers, and each row reports its change as a partial record through `onChange`, which comes
 * back as a new `form` on the next render. Saving stays disabled until something differs from the
 * stored record or a photo is chosen or on its way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BackSaveHeader } from '@/components/headers/BackSaveHeader';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { useGenders, useSegments } from '@/screens/settings/parts/personalOptions';
import { ProfileAvatar } from '@/screens/settings/parts/ProfileAvatar';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import {
  ProfilePickerFieldRow,
  ProfileRegionFieldRow,
  ProfileTextFieldRow,
  ProfileValueFieldRow,
} from '@/screens/settings/Profile/fieldRows';
import { ShareTypeChoice } from '@/screens/settings/Profile/ShareTypeChoice';
import { useInjection } from '@/screens/settings/Profile/useInjection';

/**
 * `field` serves three times: to read the value from the form, to name the change and as the React
 * key. Typing "abc" in the last row therefore calls `onChange({ tiktok_account_name: 'abc' })`. An
 * entry must name a text field of the record, or the row gets a value that it can't show.
 */
const NETWORKS = [
  { field: 'ig_account_name', title: 'general.term.app.instagram' },
  { field: 'twitter_account_name', title: 'general.term.app.twitter' },
  { field: 'tiktok_account_name', title: 'general.term.app.tiktok' },
] as const;

/**
 * The `maxLength` values below only cap what can be typed. They don't replace the validation on
 * saving: eleven full-width characters fit the nickname's 20, yet count as 22 there, and an
 * account name may have its own, lower limit. Only the nickname has an error line; other problems
 * are shown as a banner.
 */
export const Profile = () => {
  // `on` gathers whatever isn't named before it, which leaves the press handlers. A new
  // non-handler value from the hook should be named here, or it ends up among them.
  const { form, imageUri, isPhotoComing, isChanged, loading, displayNameError, onChange, ...on } = useInjection();
  const genders = useGenders();
  const segments = useSegments();
  return (
    <SettingsPage
      header={
        <BackSaveHeader
          title={Translator.t('profile.editProfile.editProfile')}
          disabled={!isChanged}
          onPressBack={on.onPressBack}
          onPressSave={on.onPressSave}
        />
      }
      overlay={<LoadingOverlay visible={loading} text="Loading..." />}
    >
      <Touchable style={styles.photo} onPress={on.onPressImage}>
        <ProfileAvatar size={100} uri={imageUri} isWaiting={isPhotoComing} />
        <Text type="Sys/Headline3" color="CORAL_400">
          {Translator.t('profile.editProfile.changePhoto')}
        </Text>
      </Touchable>
      <RowGroup>
        <ProfileTextFieldRow
          title={Translator.t('profile.editProfile.nickname')}
          placeholder={Translator.t('profile.editProfile.pilvo')}
          maxLength={20}
          value={form.display_name}
          error={displayNameError}
          onChangeText={(display_name) => onChange({ display_name })}
        />
        <ProfileValueFieldRow title="PILVO ID" value={form.external_id} />
      </RowGroup>
      <Section title="profile.editProfile.publicationSetting">
        <ShareTypeChoice
          value={form.share_type}
          onChangeValue={(share_type) => onChange({ share_type })}
          onOpenWeb={on.onOpenWeb}
        />
      </Section>
      <Section title="profile.editProfile.snsAccountName">
        <RowGroup>
          {NETWORKS.map(({ field, title }) => (
            <ProfileTextFieldRow
              key={field}
              title={Translator.t(title)}
              placeholder={Translator.t('general.text.snsAccountExample')}
              maxLength={30}
              value={form[field]}
              onChangeText={(name) => onChange({ [field]: name })}
            />
          ))}
        </RowGroup>
      </Section>
      <Section title="profile.editProfile.privateInfomation">
        <RowGroup>
          <ProfileRegionFieldRow
            value={form.current_region_id}
            onChangeValue={(current_region_id) => onChange({ current_region_id })}
          />
          <ProfilePickerFieldRow
            title={Translator.t('profile.editProfile.gender')}
            options={genders}
            value={form.sex}
            onChangeValue={(sex) => onChange({ sex })}
          />
          <ProfilePickerFieldRow
            title={Translator.t('profile.editProfile.age')}
            options={segments}
            value={form.segment}
            onChangeValue={(segment) => onChange({ segment })}
          />
        </RowGroup>
      </Section>
    </SettingsPage>
  );
};

/**
 * Takes a message key instead of finished text, so a title that has no translation entry fails to
 * compile. The heading role lets screen readers announce it as the title of the group below.
 */
const Section = ({ title, children }: { title: MessageKey; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" type="Sys/Headline3" color="GREY_700">
      {Translator.t(title)}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  photo: { alignSelf: 'center', alignItems: 'center', gap: 12 },
  section: { gap: 8 },
});
