import { Platform, type ViewProps } from 'react-native';

/** In ms and in points. People tap twice, and see what the first tap has opened only after the second. */
const SOON = 400;
const NEAR = 24;

let last = { pageX: 0, pageY: 0, time: -SOON };
let hasOpened = false;
/** What a finger rests on, and what it rested on as something opened. Only a browser tells. */
let touched: EventTarget | null = null;
let openedOver: EventTarget | null = null;
/** By the clock: of a system dialog's answer the app learns neither place nor time. */
let touchedAt = 0;

/** To be called as a screen, a modal or a menu opens or is left: a second tap there isn't meant for what now shows. */
export const somethingOpens = () => {
  hasOpened = true;
  openedOver ??= touched;
};

/** For the answers in a system's own dialog, which no tap of the app's can be kept from. */
export const answersTooSoon = () => Date.now() - touchedAt < SOON;

function isSecondTap({ pageX, pageY }: { pageX: number; pageY: number }, time: number) {
  const isNear = Math.hypot(pageX - last.pageX, pageY - last.pageY) < NEAR;
  if (hasOpened && isNear && time - last.time < SOON) return true;
  last = { pageX, pageY, time };
  hasOpened = false;
  return false;
}

/**
 * Keeps such taps from everything in the app, libraries' buttons included, and gives the props that the view around it
 * needs for that. Keys and screen readers press without a tap.
 */
export function refuseSecondTaps(): ViewProps {
  if (Platform.OS !== 'web') {
    return {
      onStartShouldSetResponderCapture({ nativeEvent: tap }) {
        touchedAt = Date.now();
        return isSecondTap(tap, tap.timestamp);
      },
    };
  }
  const touch = ({ target }: Event) => {
    touched = target;
    openedOver = null;
  };
  const letGo = () => void (touched = null);
  document.addEventListener('pointerdown', touch, true);
  document.addEventListener('pointerup', letGo, true);
  document.addEventListener('pointercancel', letGo, true);
  const refuse = (click: MouseEvent) => {
    // Without a count it is a key's or a screen reader's.
    if (click.detail === 0) return;
    // A long press ends with a click on what that has opened, or by mouse on the covered text: a link there would open too.
    // What still lies under the finger is meant, as the tab bar.
    const endsLongPress = !!openedOver && document.elementFromPoint(click.clientX, click.clientY) !== openedOver;
    openedOver = null;
    if (!endsLongPress && !isSecondTap(click, click.timeStamp)) return;
    click.preventDefault();
    click.stopPropagation();
  };
  document.addEventListener('click', refuse, true);
  return {};
}
