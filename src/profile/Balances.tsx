import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { auth_service } from '@/core/session';
import { rounded } from '@/core/text/rounded';
import { colors, fonts, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { RoundedButton } from '@/ui/RoundedButton';
import { showSnackbar } from '@/ui/snackbar';
import { CoinPicture, WalletPicture } from './pictures';
import type { Wallet } from './records';
import { webStoreAddress } from './rules';

type BalancesProps = {
  wallet: Wallet | null | undefined;
  /** The e-mail address that the user signed in with. */
  email: string | undefined;
};

/** What somebody has earned, and the way to the web store that takes the coins. */
export function Balances({ wallet, email }: BalancesProps) {
  const coins = rounded(wallet?.coins ?? 0);
  const amount = rounded(wallet?.amount ?? 0);
  // Read before the press: a browser opens a page only within it.
  const [authToken, setAuthToken] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      auth_service.getAuthToken().then(
        (token) => setAuthToken(token ?? ''),
        () => setAuthToken(''),
      );
    }, []),
  );

  async function redeem(token: string) {
    if (!(await openAddress(webStoreAddress(token, email))))
      showSnackbar('The web store could not be opened.', { isFailure: true });
  }

  return (
    <>
      <View style={styles.row}>
        <View accessible accessibilityLabel={`Coins: ${coins}`} style={styles.pill}>
          <CoinPicture />
          <Text style={styles.number}>{coins}</Text>
        </View>
        <View accessible accessibilityLabel={`Wallet: ${amount}`} style={styles.pill}>
          <WalletPicture />
          <Text style={styles.number}>{amount}</Text>
        </View>
      </View>
      {coins > 0 && authToken !== undefined && (
        <RoundedButton label="Redeem" onPress={() => redeem(authToken)} style={styles.redeem} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, justifyContent: 'center' },
  pill: {
    alignItems: 'center',
    borderColor: colors.lowGrey,
    borderRadius: 22,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 10,
    height: 44,
    minWidth: 110,
    paddingLeft: 8,
    paddingRight: 18,
  },
  number: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  redeem: { alignSelf: 'center', flexGrow: 0, minWidth: 140 },
});
