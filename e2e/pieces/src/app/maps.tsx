/*
 * Offers a button that opens the map navigation sheet for one fixed store.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { MapNavigationSheet, openMapNav } from '@/ui/map-navigation';

/**
 * The name holds angle brackets, a comma and an ampersand, which have a meaning in markup or URLs.
 */
const STORE = { lat: 31.8206, lng: 117.2272, name: '禾丰农资 <蜀山店>, 一楼 & 二楼' };

export default function Maps() {
  return (
    <View style={styles.page}>
      <Button onPress={() => openMapNav(STORE)} title="到店导航" />
      <MapNavigationSheet />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 } });
