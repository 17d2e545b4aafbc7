import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * Calls back when the window takes another width than it had at first. A menu closes then, as what it was placed by has
 * moved away. A keyboard changes only the height.
 */
export function useOnTurn(callback: () => void) {
  const { width } = useWindowDimensions();
  const [firstWidth] = useState(width);
  const onTurn = useEffectEvent(callback);
  useEffect(() => {
    if (width !== firstWidth) onTurn();
  }, [width, firstWidth]);
}
