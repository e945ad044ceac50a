// The baseline for speed measurements: the app's times are given as multiples of this page's times.
// The page shows a bare list of 10,000 rows. It also loads a navigator and the animation library,
// because every new app on this stack does.
import 'react-native-reanimated';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/**
 * The row's fixed height of 64 and the `flex: 1` of `grow` let the list fill the window and scroll
 * inside it.
 */
const styles = StyleSheet.create({
  screen: { height: '100%', backgroundColor: 'white' },
  grow: { flex: 1 },
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    gap: 12,
    borderBottomWidth: 1,
    borderColor: '#eee',
  },
  icon: { width: 36, height: 36, borderRadius: 18, backgroundColor: '#cde' },
  name: { fontSize: 16, color: '#111' },
  detail: { fontSize: 12, color: '#666' },
});

/**
 * The `testID` reaches the document as `data-testid`, which both the wait for the first row and
 * the scroll measurement look up, so it must stay `floor_row`. Amounts are in cents: -4829 is
 * shown as -48.29.
 */
const Row = memo(function Row({ row }) {
  return (
    <View testID="floor_row" style={styles.row}>
      <View style={styles.icon} />
      <View style={styles.grow}>
        <Text style={styles.name}>{row.merchant}</Text>
        <Text style={styles.detail}>{`${row.date} · ${row.category}`}</Text>
      </View>
      <Text style={styles.name}>{(row.amount / 100).toFixed(2)}</Text>
    </View>
  );
});

/**
 * Defined outside `List`, so that the list gets the same functions at each render and `memo` is
 * not defeated by new ones.
 */
const renderItem = ({ item }) => <Row row={item} />;
const keyOf = ({ id }) => id;

function List() {
  const [rows, setRows] = useState([]);
  // The empty dependency list makes the page fetch its rows once. The fetch is part of the
  // measured start, because no row exists before it ends.
  useEffect(() => {
    void fetch('/rows.json')
      .then((response) => response.json())
      .then(setRows);
  }, []);
  // The list is mounted only with its data, so it never has to lay itself out empty first.
  return (
    <View style={styles.screen}>
      {rows.length > 0 && (
        <FlashList data={rows} renderItem={renderItem} keyExtractor={keyOf} style={styles.grow} />
      )}
    </View>
  );
}

const Stack = createNativeStackNavigator();

registerRootComponent(() => (
  <GestureHandlerRootView>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="List" component={List} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
));
