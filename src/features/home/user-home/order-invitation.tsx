/*
 * Draws a card with a picture behind two lines of text and a button that leads to the order form.
 * The picture comes first and is stretched over the whole card, so the texts and the button lie on
 * top of it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { userRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { orderImages } from '@/ui/images/order';
import { Picture } from '@/ui/picture';
import { PillButton } from '@/ui/pill-button';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

export function OrderInvitation() {
  const openOnce = useOpenOnce();
  return (
    <View style={styles.card}>
      <Picture contentFit="cover" source={orderImages.headerBg} style={StyleSheet.absoluteFill} />
      <View style={styles.texts}>
        <Text style={darkText.display}>找飞手，飞一单</Text>
        <Text style={darkText.caption}>植保喷洒 · 外墙清洗 · 物资吊运</Text>
      </View>
      <PillButton
        color={firstLevelTheme.accent}
        onPress={() => openOnce(userRoutes.createOrder)}
        style={styles.button}
        title="去下单"
      />
    </View>
  );
}

/**
 * The hidden overflow cuts the picture to the rounded corners. In a card taller than its content,
 * space-between keeps the texts at the top and the button at the bottom.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 148,
    justifyContent: 'space-between',
    margin: spacing.md,
    marginBottom: 0,
    padding: layout.cardPadding,
    borderRadius: firstLevelTheme.contentRadius,
    overflow: 'hidden',
  },
  texts: { gap: spacing.xxs },
  button: { alignSelf: 'flex-start' },
});
