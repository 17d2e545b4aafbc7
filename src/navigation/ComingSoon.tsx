import { useNavigation, useRoute } from '@react-navigation/native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

/** Stands in for screens that are still to come, so that links and buttons already lead to their place. */
export const ComingSoon = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  // From the first page of a tab the way back would lead to another tab.
  const isTabTop = navigation.getParent()?.getState().type === 'tab' && navigation.getState()?.routes[0]?.key === key;
  return (
    <Page header={!isTabTop && <BasicHeader />} style={styles.content}>
      <Text type="Sys/Body3" color="GREY_700" textAlign="center">
        {Translator.t('general.text.comingSoon')}
      </Text>
    </Page>
  );
};

const styles = createStyle({
  content: { alignItems: 'center', justifyContent: 'center' },
});
