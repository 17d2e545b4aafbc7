import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { Tabs, type CollapsibleRef } from 'react-native-collapsible-tab-view';
import { configureReanimatedLogger, type SharedValue } from 'react-native-reanimated';
import { TabContext } from '@/components/lists/tabContext';
import { createStyle } from '@/theme/theme';

// react-native-collapsible-tab-view reads shared values as it renders, which Reanimated's strict mode warns of.
configureReanimatedLogger({ strict: false });

/** For a header that changes as it folds, and for what floats under it. */
export { useHeaderMeasurements } from 'react-native-collapsible-tab-view';

/** For a tab that holds no `PagedList`: the header folds only with these two. */
export const TabScrollView = Tabs.ScrollView;

export interface TabBarProps<Name extends string = string> {
  tabNames: Name[];
  /** The index of the tab in view. */
  tabIndex: number;
  /** `tabIndex` with a fraction while the pages move, for a mark that slides. */
  position: SharedValue<number>;
  onTabPress: (name: Name) => void;
}

export type TabFrameHandle<Name extends string = string> = { showTab: (name: Name) => void };

type Props<Name extends string> = {
  ref?: Ref<TabFrameHandle<Name>>;
  tabs: readonly { name: Name; content: ReactNode }[];
  /** The bar stays in view under what is left of the header. It brings its own ground, as the header does. */
  renderBar: (bar: TabBarProps<Name>) => ReactElement | null;
  /** Folds away as a tab scrolls. A drag scrolls only through those of its views that let touches pass. */
  header?: ReactElement;
  /** How much of the header stays. */
  minHeaderHeight?: number;
  initialTab?: Name;
  onTabChange?: (name: Name, index: number) => void;
};

/** Pages side by side under a bar and, if wanted, a header that folds. Each is mounted when it is first shown. */
export function TabFrame<Name extends string>({
  ref,
  tabs,
  renderBar,
  header,
  minHeaderHeight,
  initialTab,
  onTabChange,
}: Props<Name>) {
  const tabNames = tabs.map(({ name }) => name);
  const [tabIndex, setTabIndex] = useState(initialTab ? Math.max(0, tabNames.indexOf(initialTab)) : 0);
  // Without a `width` react-native-collapsible-tab-view takes the window's, not the app column's.
  const [width, setWidth] = useState<number>();
  const container = useRef<CollapsibleRef>(undefined);
  useImperativeHandle(ref, () => ({
    showTab(name) {
      if (name !== tabNames[tabIndex]) container.current?.jumpToTab(name);
    },
  }));

  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <Tabs.Container
        ref={container}
        width={width}
        initialTabName={initialTab}
        minHeaderHeight={minHeaderHeight}
        headerContainerStyle={styles.top}
        renderHeader={header && (() => header)}
        renderTabBar={({ indexDecimal, onTabPress }) =>
          renderBar({ tabNames, tabIndex, position: indexDecimal, onTabPress })
        }
        onTabChange={({ tabName, index }) => {
          setTabIndex(index);
          onTabChange?.(tabName as Name, index);
        }}
      >
        {tabs.map(({ name, content }, index) => (
          <Tabs.Tab key={name} name={name}>
            <TabContext value={{ isShown: index === tabIndex, List: Tabs.FlatList }}>{content}</TabContext>
          </Tabs.Tab>
        ))}
      </Tabs.Container>
    </View>
  );
}

const styles = createStyle({
  // The folded header must not slide over what stands above the frame.
  frame: { flex: 1, overflow: 'hidden' },
  top: { backgroundColor: 'transparent', shadowOpacity: 0, elevation: 0 },
});
