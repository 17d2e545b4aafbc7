/*
 * Shows a rating as a row of stars, either as one image or as a radio group that can be pressed.
 * The current rating is kept in state, which starts from the parent's value, changes on a tap and
 * is reset when that value changes. A tap on a star runs its bounce first, then reports its
 * position upwards, where the row stores it and tells the parent.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Touchable } from '@/components/buttons/Touchable';
import { StarIcon } from '@/components/icons';
import { Color } from '@/theme/colors';

type RowProps = {
  /** A new value replaces the one that was tapped. */
  initialValue: number;
  maxCount: number;
  onChangeValue?: (value: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  starStyle?: StyleProp<TextStyle>;
  /** Styles the unfilled stars, where they can be pressed. */
  emptyStyle?: StyleProp<TextStyle>;
};

export const StarRating = ({
  initialValue,
  maxCount,
  onChangeValue,
  disabled,
  style,
  starStyle,
  emptyStyle,
}: RowProps) => {
  const [rating, setRating] = useState(initialValue);
  // The `initialValue` of the last reset, kept only to notice when the parent passes another one.
  const [given, setGiven] = useState(initialValue);
  // Setting state while rendering makes React render again at once, before the old stars are
  // shown. The comparison ends the loop, and it also means that passing the same value again keeps
  // a tapped rating.
  if (given !== initialValue) {
    setGiven(initialValue);
    setRating(initialValue);
  }

  const select = (position: number) => {
    setRating(position);
    onChangeValue?.(position);
  };

  if (disabled) {
    // 3.5 of 5 gives three filled and two unfilled stars. The cap keeps a rating above `maxCount`
    // from making the second number negative.
    const filled = Math.min(Math.floor(rating), maxCount);
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${rating} / ${maxCount}`}
        style={[styles.row, style]}
      >
        {filled > 0 && <StarIcon count={filled} style={[styles.star, styles.filled, starStyle]} />}
        {filled < maxCount && <StarIcon count={maxCount - filled} style={[styles.star, starStyle]} />}
      </View>
    );
  }
  // Positions run from 1. With a rating of 3.5, star 3 is the selected radio, stars 1 to 3 are
  // filled, and stars 4 and 5 get `emptyStyle`. With 0 none is selected.
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {Array.from({ length: maxCount }, (_, index) => index + 1).map((position) => (
        <Star
          key={position}
          position={position}
          label={`${position} / ${maxCount}`}
          starSelectedInPosition={select}
          selected={position === Math.floor(rating)}
          fill={position <= rating}
          starStyle={[starStyle, position > rating && emptyStyle]}
        />
      ))}
    </View>
  );
};

type StarProps = {
  position: number;
  label: string;
  starSelectedInPosition: (position: number) => void;
  selected: boolean;
  fill: boolean;
  starStyle?: StyleProp<TextStyle>;
};

const Star = ({ position, label, starSelectedInPosition, selected, fill, starStyle }: StarProps) => {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const onPress = () => {
    // The jump to 1.2 gives the spring its starting point; from a resting 1 there would be nothing
    // to animate.
    scale.set(1.2);
    scale.set(withSpring(1, { stiffness: 89, damping: 7 }));
    starSelectedInPosition(position);
  };

  return (
    <Touchable role="radio" dim={1} label={label} selected={selected} onPress={onPress}>
      <Animated.View style={scaled}>
        <StarIcon style={[styles.star, fill && styles.filled, starStyle]} />
      </Animated.View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { width: 26, height: 26, padding: 3, color: Color.GREY_200 },
  filled: { color: Color.NAPLES_YELLOW_500 },
});
