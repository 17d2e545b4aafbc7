import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { HeaderBar } from '@/components/headers/HeaderBar';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

/** Stands in for screens that are still to come, so that links and buttons already lead to their place. */
export const ComingSoon = () => {
  const styles = useStyles();
  const navigation = useNavigation();
  const { key } = useRoute();
  // From the first page of a tab the way back would lead to another tab.
  const isTabTop = navigation.getParent()?.getState().type === 'tab' && navigation.getState()?.routes[0]?.key === key;
  return (
    <View style={styles.page}>
      {isTabTop ? <HeaderBar titleType="Sys/Headline2(1st)" safeTop /> : <BasicHeader safeTop />}
      <View style={styles.content}>
        <Text type="Sys/Body3" color="GREY_700" textAlign="center">
          {Translator.t('general.text.comingSoon')}
        </Text>
      </View>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_50 },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  });
};
