import { type ComponentType, createElement, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Load = () => Promise<ComponentType>;

/** A screen whose code is fetched when it is first opened. In the browser that can fail, and is then tried again. */
export function lazyScreen(load: Load): ComponentType {
  let loaded: ComponentType | undefined;

  return function LazyScreen() {
    const [screen, setScreen] = useState(() => loaded && { component: loaded });
    const [attempt, setAttempt] = useState(1);
    const [failedAttempt, setFailedAttempt] = useState(0);

    useEffect(() => {
      if (loaded) return;
      load().then(
        (component) => {
          loaded = component;
          setScreen({ component });
        },
        () => setFailedAttempt(attempt),
      );
    }, [attempt]);

    if (screen) return createElement(screen.component);
    return <Waiting onRetry={failedAttempt === attempt ? () => setAttempt(attempt + 1) : undefined} />;
  };
}

/** While the screen loads, or with `onRetry` once it couldn't be loaded. */
const Waiting = ({ onRetry }: { onRetry?: () => void }) => {
  const styles = useStyles();
  if (!onRetry) return <ActivityIndicator style={styles.content} />;
  return (
    <View style={styles.page}>
      <BasicHeader safeTop />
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
