import { StyleSheet, View } from 'react-native';

// Drawn from plain shapes: two pictures of this size are worth no file.

export const CoinPicture = () => (
  <View style={styles.coin}>
    <View style={styles.face}>
      <View style={styles.stamp} />
    </View>
  </View>
);

export const WalletPicture = () => (
  <View style={styles.place}>
    <View style={styles.note} />
    <View style={styles.wallet}>
      <View style={styles.clasp}>
        <View style={styles.button} />
      </View>
    </View>
  </View>
);

const SIZE = 28;

const styles = StyleSheet.create({
  coin: {
    alignItems: 'center',
    backgroundColor: '#E09A1A',
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
  face: {
    alignItems: 'center',
    backgroundColor: '#FFD050',
    borderRadius: 11,
    height: 22,
    justifyContent: 'center',
    width: 22,
  },
  stamp: { backgroundColor: '#E09A1A', borderRadius: 1, height: 9, transform: [{ rotate: '45deg' }], width: 9 },
  place: { height: SIZE, justifyContent: 'flex-end', width: SIZE },
  note: { backgroundColor: '#36CE77', borderRadius: 2, height: 12, left: 5, position: 'absolute', top: 3, width: 17 },
  wallet: {
    alignItems: 'flex-end',
    backgroundColor: '#8A5A3C',
    borderRadius: 4,
    height: 19,
    justifyContent: 'center',
    marginBottom: 2,
  },
  clasp: {
    backgroundColor: '#6B4128',
    borderBottomLeftRadius: 4,
    borderTopLeftRadius: 4,
    height: 8,
    justifyContent: 'center',
    paddingLeft: 3,
    width: 11,
  },
  button: { backgroundColor: '#FFD050', borderRadius: 2, height: 4, width: 4 },
});
