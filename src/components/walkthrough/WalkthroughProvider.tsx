import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface WalkthroughStep {
  name: string;
  order: number;
  text: string;
  /** Where the explained control stands in the window. */
  measure: () => Promise<Rectangle>;
}

interface Walkthrough {
  registerStep: (step: WalkthroughStep) => void;
  unregisterStep: (name: string) => void;
  /** Explains the first of the registered steps. */
  start: () => Promise<void>;
}

const WalkthroughContext = createContext<Walkthrough>({
  registerStep: () => {},
  unregisterStep: () => {},
  start: async () => {},
});

export const useWalkthrough = () => useContext(WalkthroughContext);

/** Dims the whole app but for one control and explains that one. */
export const WalkthroughProvider = ({ children }: { children: ReactNode }) => {
  const steps = useRef(new Map<string, WalkthroughStep>());
  const { left } = useAppSize();
  const [shown, setShown] = useState<{ text: string; target: Rectangle }>();

  const walkthrough: Walkthrough = {
    registerStep: (step) => void steps.current.set(step.name, step),
    unregisterStep: (name) => void steps.current.delete(name),
    async start() {
      const [first] = [...steps.current.values()].sort((a, b) => a.order - b.order);
      if (!first) return;
      const inWindow = await first.measure();
      setShown({ text: first.text, target: { ...inWindow, x: inWindow.x - left } });
    },
  };
  const stop = () => setShown(undefined);

  return (
    <WalkthroughContext value={walkthrough}>
      {children}
      <AnimatedModal visible={!!shown} place="full" backdropOpacity={0} onClose={stop}>
        {shown && (
          <>
            <Dimmed target={shown.target} onPress={stop} />
            <DiscoverTooltip {...shown} />
          </>
        )}
      </AnimatedModal>
    </WalkthroughContext>
  );
};

const Dimmed = ({ target, onPress }: { target: Rectangle; onPress: () => void }) => {
  const { width, height } = useAppSize();
  const hole = `M${target.x} ${target.y}v${target.height}h${target.width}v${-target.height}Z`;
  return (
    <Touchable dim={1} label={Translator.t('general.btn.close')} style={StyleSheet.absoluteFill} onPress={onPress}>
      <Svg width={width} height={height}>
        <Path fillRule="evenodd" fill="rgba(0,0,0,.6)" d={`M0 0H${width}V${height}H0Z ${hole}`} />
      </Svg>
    </Touchable>
  );
};

/** Below its control, with a tip that points there. */
const DiscoverTooltip = ({ text, target }: { text: string; target: Rectangle }) => {
  const styles = useStyles(target);
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View style={styles.tip} />
      <View style={styles.tooltip}>
        <Text type="Sys/Headline2(1st)" color="GREY_900" textAlign="center">
          {text}
        </Text>
      </View>
    </View>
  );
};

const useStyles = ({ x, y, width, height }: Rectangle) => {
  const { color } = useTheme();
  const tip = 10;
  return createStyle({
    place: { position: 'absolute', top: y + height + 6, left: 0, right: 0, alignItems: 'center' },
    tip: {
      position: 'absolute',
      left: x + width / 2 - tip / 2,
      width: tip,
      height: tip,
      backgroundColor: color.GREY_50,
      transform: [{ rotate: '45deg' }],
    },
    tooltip: {
      marginTop: tip / 2,
      paddingVertical: 30,
      paddingHorizontal: 50,
      borderRadius: 12,
      backgroundColor: color.GREY_50,
    },
  });
};
