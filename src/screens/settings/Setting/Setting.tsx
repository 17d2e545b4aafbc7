/*
 * Draws the settings' first screen from the table in MENU, one RowGroup for each inner array. The
 * component only translates the titles and hands each row's key to onPressItem; what a key does is
 * decided in useInjection. The card for the quick guide stands above the table with a handler of
 * its own.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/components/Gradient';
import { Header } from '@/components/headers/Header';
import { HomeLineIcon } from '@/components/icons';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Translator } from '@/i18n/Translator';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingItem } from '@/screens/settings/parts/SettingItem';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { MENU } from '@/screens/settings/Setting/menu';
import { useInjection } from '@/screens/settings/Setting/useInjection';

/**
 * What remains of a row after key and title, its icon and arrow, goes to SettingItem unchanged.
 * The navigateKey doubles as the React key, so it must not occur twice within a card.
 */
export const Setting = () => {
  const { isLoading, onPressItem, onPressQuickGuide } = useInjection();
  return (
    <SettingsPage
      header={<Header />}
      overlay={<LoadingOverlay visible={isLoading} text="Loading..." />}
      style={styles.list}
    >
      <QuickGuideCard onPress={onPressQuickGuide} />
      {MENU.map((rows, index) => (
        <RowGroup key={index}>
          {rows.map(({ navigateKey, title, ...look }) => (
            <SettingItem
              {...look}
              key={navigateKey}
              title={Translator.t(title)}
              onPress={() => onPressItem(navigateKey)}
            />
          ))}
        </RowGroup>
      ))}
    </SettingsPage>
  );
};

/**
 * Not part of MENU, as its gradient and larger title differ from the other rows. Its press
 * therefore does not pass through onPressItem.
 */
const QuickGuideCard = ({ onPress }: { onPress: () => void }) => (
  <Gradient colors={['#FFDBD3', '#FFE898', '#DDF396']} sideways style={styles.card}>
    <SettingItem
      rightArrow
      Icon={HomeLineIcon}
      title={Translator.t('settings.quickGuide.showQuickGuide')}
      titleType="Sys/Headline3"
      onPress={onPress}
    />
  </Gradient>
);

const styles = StyleSheet.create({
  list: { gap: 30, paddingTop: 30, paddingBottom: 80 },
  card: { borderRadius: 12 },
});
