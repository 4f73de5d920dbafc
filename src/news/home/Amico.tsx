/*
 * Shows an invitation over the home screen one second after mounting and takes it away after five
 * more, on the back key, or on a press. Every ending unmounts the inner component, whose cleanup
 * reports to the caller; that single place is why the report comes once. The movement is a
 * separate hook that needs the measured size of the backdrop.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { rememberFocus } from '@/device/focus';
import { Touchable } from '@/ui/Touchable';
import { useMotionAllowed } from '@/ui/useMotionAllowed';

const DELAY = 1000;
const TIME_ON_SHOW = 5000;

type AmicoProps = {
  /** Tells the deck service that the invitation has been on show; called once, when it goes. */
  callDeckEligibilty: () => void;
};

/** Invites the reader to the news decks: comes after a moment, and goes by itself. */
export function Amico({ callDeckEligibilty }: AmicoProps) {
  const navigation = useNavigation();
  const [shown, setShown] = useState(false);

  // Leaving within the delay clears the timer, so an invitation that was never shown is not
  // reported.
  useEffect(() => {
    const timer = setTimeout(() => setShown(true), DELAY);
    return () => clearTimeout(timer);
  }, []);

  const hide = () => setShown(false);
  // Hides first, since the home screen can stay mounted beneath the decks and would keep the
  // invitation on show.
  const openDecks = () => {
    hide();
    navigation.navigate('Decks');
  };

  return shown && <Invitation onHide={hide} onOpen={openDecks} onGone={callDeckEligibilty} />;
}

type InvitationProps = { onHide: () => void; onOpen: () => void; onGone: () => void };

function Invitation({ onHide, onOpen, onGone }: InvitationProps) {
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const transform = useWandering(room);
  const button = useRef<View>(null);
  // The effect below runs once, yet must call the current callbacks. Listing them as dependencies
  // instead would restart the timer and report too early at each render, because the parent
  // creates a new hide every time.
  const latest = useRef({ onHide, onGone });
  latest.current = { onHide, onGone };

  useEffect(() => {
    const timer = setTimeout(() => latest.current.onHide(), TIME_ON_SHOW);
    const releaseBackKey = handleBackKey(() => latest.current.onHide());
    return () => {
      clearTimeout(timer);
      releaseBackKey();
      // Also when the reader has left the screen meanwhile.
      latest.current.onGone();
    };
  }, []);

  // The focus is remembered before it moves to the button; the other way round, the button itself
  // would be remembered. The cleanup gives it back.
  useEffect(() => {
    const returnFocus = rememberFocus();
    // By keyboard nobody would get there in time.
    if (Platform.OS === 'web') button.current?.focus();
    return returnFocus;
  }, []);

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.backdrop}>
      <Pressable accessible={false} tabIndex={-1} onPress={onHide} style={StyleSheet.absoluteFill} />
      <Animated.View style={{ transform }}>
        <Touchable ref={button} onPress={onOpen} style={styles.invitation}>
          <View style={styles.bubble}>
            <Text style={styles.text}>Tap to view your decks</Text>
          </View>
          <Image source={require('../../../assets/images/robo.png')} resizeMode="contain" style={styles.robot} />
        </Touchable>
      </Animated.View>
    </View>
  );
}

const WIDTH = moderateScale(220);
const HEIGHT = moderateScale(160);
/**
 * The distance of the bobbing to either side of the middle, which is why the vertical room below
 * is reduced by twice this value.
 */
const BOB = 20;

/** Bobs up and down while it glides from place to place, always inside the room around it. */
function useWandering({ width, height }: { width: number; height: number }) {
  const motionAllowed = useMotionAllowed();
  const bob = useRef(new Animated.Value(0)).current;
  const place = useRef(new Animated.ValueXY()).current;

  useEffect(() => {
    // Until the backdrop is measured its width is 0, and the invitation rests in the centre. It
    // also stays there when motion is not allowed.
    if (!motionAllowed || !width) return;
    const linear = { duration: 1000, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
    // Without the reset the second round starts at -BOB, where the first one ended, instead of
    // jumping back to 0.
    const bobbing = Animated.loop(
      Animated.sequence([
        Animated.timing(bob, { ...linear, toValue: BOB }),
        Animated.timing(bob, { ...linear, toValue: -BOB }),
      ]),
      { resetBeforeIteration: false },
    );
    // Gives an offset from the centre, at most half the free space either way. In a room 800 high
    // with HEIGHT 160 and BOB 20, the space is 600 and the offset lies within 300; the bobbing
    // adds 20, which just reaches the limit of 320. A room that is too small gives 0.
    const somewhere = (space: number) => (Math.random() - 0.5) * Math.max(0, space);
    const drift = () =>
      Animated.timing(place, {
        ...linear,
        toValue: { x: somewhere(width - WIDTH), y: somewhere(height - HEIGHT - 2 * BOB) },
      }).start();

    bobbing.start();
    drift();
    // A glide takes one second, so the invitation rests for another before it moves on.
    const timer = setInterval(drift, 2000);
    return () => {
      clearInterval(timer);
      bobbing.stop();
      place.stopAnimation();
    };
  }, [motionAllowed, width, height, bob, place]);

  // The two vertical shifts add up, which lets bobbing and gliding run independently.
  return [{ translateX: place.x }, { translateY: place.y }, { translateY: bob }];
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#00000066',
    justifyContent: 'center',
    overflow: 'hidden',
    // Above the filter's tab.
    zIndex: 2,
  },
  invitation: { alignItems: 'center', gap: 8, height: HEIGHT, justifyContent: 'center', width: WIDTH },
  bubble: { backgroundColor: colors.primaryWhite, borderRadius: moderateScale(30), padding: moderateScale(12) },
  text: {
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.buttonText,
    textAlign: 'center',
  },
  robot: { height: moderateScale(100), width: moderateScale(100) },
});
