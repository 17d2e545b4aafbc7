import { type ComponentType, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { LoadFailedPage } from '@/navigation/LoadFailedPage';
import { lazyPart, type PartNotice } from '@/platform/lazyPart';
import { somethingOpens } from '@/platform/secondTap';

const failedPage = (retry: () => void) => <LoadFailedPage header={<BasicHeader />} onRetry={retry} />;

const Notice: PartNotice = ({ failed, onRetry }) =>
  failed ? failedPage(onRetry) : <ActivityIndicator style={styles.fill} />;

/**
 * A screen whose code is fetched when it is first opened. If that fails or the screen crashes, it can be tried again; the
 * tab bar and the way back go on working.
 */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const Screen = lazyPart(load, Notice);
  return function LazyScreen() {
    useLayoutEffect(somethingOpens, []);
    return (
      <ErrorBoundary fallback={failedPage}>
        <Screen />
      </ErrorBoundary>
    );
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
