import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { takeBackPress } from '@/platform/back-press';
import { closeAlert, getOpenAlert, type QueuedAlert, subscribeToAlerts } from './alert-queue';

/**
 * Draws the alerts in the browser, where react-native-web's own alert does nothing. The children are
 * drawn in the free space above an open alert.
 */
export function AlertHost({ children }: { children?: ReactNode }) {
  const alert = useSyncExternalStore(subscribeToAlerts, getOpenAlert);
  // react-native-web stacks modals in the order in which they mount: the key mounts a new one for
  // each alert, which so lies above every dialog that is open.
  return alert ? (
    <AlertDialog alert={alert} key={alert.id}>
      {children}
    </AlertDialog>
  ) : null;
}

function AlertDialog({ alert, children }: { alert: QueuedAlert; children: ReactNode }) {
  const dismiss = alert.cancelable ? () => closeAlert(alert) : undefined;
  useEffect(() => takeBackPress(() => asksNothing(alert) && closeAlert(alert)), [alert]);
  const sideBySide = alert.buttons.length === 2;
  return (
    <Modal aria-label={alert.title} onRequestClose={() => heedEscape(alert)} transparent>
      <View style={styles.screen}>
        {/* Not a Pressable: it would take the keyboard's focus. */}
        <View
          onResponderRelease={dismiss}
          onStartShouldSetResponder={() => true}
          style={styles.mask}
          testID="alert-mask"
        />
        <View style={styles.card} tabIndex={-1}>
          <ScrollView contentContainerStyle={styles.textsContent} style={styles.texts}>
            <Text role="heading" style={styles.title}>
              {alert.title}
            </Text>
            {alert.message ? (
              <Text style={[styles.message, NOT_A_SENTENCE.test(alert.message) && styles.lines]}>
                {alert.message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={sideBySide && styles.row}>
            {alert.buttons.map((button, index) => (
              <Pressable
                key={button.text}
                onPress={() => closeAlert(alert, button)}
                role="button"
                style={({ pressed }) => [
                  styles.button,
                  sideBySide && styles.half,
                  sideBySide && index > 0 && styles.divided,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.label, button.style && labelStyles[button.style]]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
      <View style={styles.head}>{children}</View>
    </Modal>
  );
}

/** On a keyboard it stands for the button that changes nothing. The back button answers no question. */
function heedEscape(alert: QueuedAlert) {
  const isFree = asksNothing(alert);
  const wayOut = isFree ? undefined : alert.buttons.find(({ style }) => style === 'cancel');
  if (isFree || wayOut) closeAlert(alert, wayOut);
}

/** Also a mere notice, whose only button does nothing but close it. */
function asksNothing({ cancelable, buttons }: QueuedAlert) {
  return cancelable || (buttons.length === 1 && !buttons[0].onPress);
}

// The alert stands for the phone's own, so it wears quiet system colours and not a theme's.
const INK = '#1C1D20';
const HAIRLINE = 'rgba(28, 29, 32, 0.14)';

/** Reports, records and codes, which nobody can read when each line is centred. */
const NOT_A_SENTENCE = /\n|[!-~]{40}/;

/** Room for a toast, which would else hide what the alert says. */
const HEAD_HEIGHT = 96;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: HEAD_HEIGHT,
  },
  head: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: HEAD_HEIGHT,
    pointerEvents: 'none',
  },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.42)' },
  card: {
    width: '100%',
    maxWidth: 296,
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: '#FFFFFF',
  },
  texts: { flexGrow: 0, flexShrink: 1 },
  textsContent: { gap: 8, paddingHorizontal: 20, paddingTop: 22, paddingBottom: 20 },
  title: { color: INK, fontSize: 17, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  message: { color: '#5F636A', fontSize: 14, lineHeight: 21, textAlign: 'center' },
  lines: { textAlign: 'left' },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: HAIRLINE,
  },
  half: { flex: 1 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth },
  pressed: { backgroundColor: '#F0F0ED' },
  label: { color: INK, fontSize: 16, fontWeight: '600', textAlign: 'center' },
});

const labelStyles = StyleSheet.create({
  default: {},
  cancel: { color: '#5F636A', fontWeight: '400' },
  destructive: { color: '#D84F55' },
});
