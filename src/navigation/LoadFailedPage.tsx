import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { header?: ReactNode; onRetry: () => void };

/** In place of a screen, or of the whole app, that couldn't be loaded or has crashed. */
export const LoadFailedPage = ({ header, onRetry }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      {header}
      <View style={styles.content}>
        <Text type="Sys/Body3" color="GREY_900" textAlign="center">
          {Translator.t('reload.loadFailed')}
        </Text>
        <Button type="primary" text={Translator.t('reload.retry')} onClick={onRetry} />
      </View>
    </View>
  );
};

const useStyles = () => {
  const { color, spaceSize } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_50 },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spaceSize.regular },
  });
};
