import { type ComponentType, createElement, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { LoadFailedPage } from '@/navigation/LoadFailedPage';

type Load = () => Promise<ComponentType>;

const failedPage = (retry: () => void) => <LoadFailedPage header={<BasicHeader />} onRetry={retry} />;

/**
 * A screen whose code is fetched when it is first opened. If that fails, as it can in the browser, or the screen
 * crashes, it can be tried again; the tab bar and the way back go on working.
 */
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

    if (screen) return <ErrorBoundary fallback={failedPage}>{createElement(screen.component)}</ErrorBoundary>;
    if (failedAttempt === attempt) return failedPage(() => setAttempt(attempt + 1));
    return <ActivityIndicator style={styles.fill} />;
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
