import { gcmsiv } from '@noble/ciphers/aes.js';
import {
  bytesToHex,
  bytesToUtf8,
  hexToBytes,
  managedNonce,
  utf8ToBytes,
} from '@noble/ciphers/utils.js';
import { showAlert } from '@/platform/alert';
import type { KeyValueStore } from './key-value-store';

export type { KeyValueStore };

// A key is found by its sealed name, so the same name must always seal to the same text. This cipher
// stays safe with a repeated nonce; it only shows which texts are equal, and names are all different.
const NAME_NONCE = new Uint8Array(gcmsiv.nonceLength);
const sealWithRandomNonce = managedNonce(gcmsiv);

/** Each key has its own entry in local storage, so two windows never undo each other's writes. */
export function openStore(id: string, key: string): KeyValueStore {
  const secret = utf8ToBytes(key);
  const prefix = `${id}/`;
  const entryNames = new Map<string, string>();
  const opened = new Map<string, { sealed: string; text: string | undefined }>();

  function entryName(name: string): string {
    let entry = entryNames.get(name);
    if (entry === undefined) {
      entry = prefix + bytesToHex(gcmsiv(secret, NAME_NONCE).encrypt(utf8ToBytes(name)));
      entryNames.set(name, entry);
    }
    return entry;
  }

  // The entry's name is sealed in, so a value can't be moved to another key.
  const valueCipher = (entry: string) => sealWithRandomNonce(secret, utf8ToBytes(entry));

  return {
    getString(name) {
      const entry = entryName(name);
      const sealed = localStorage.getItem(entry);
      if (sealed === null) return undefined;
      const known = opened.get(entry);
      if (known?.sealed === sealed) return known.text;
      const text = textOrNothing(() => valueCipher(entry).decrypt(hexToBytes(sealed)));
      opened.set(entry, { sealed, text });
      return text;
    },
    set(name, text) {
      const entry = entryName(name);
      const sealed = bytesToHex(valueCipher(entry).encrypt(utf8ToBytes(text)));
      try {
        localStorage.setItem(entry, sealed);
      } catch (cause) {
        tellFull();
        throw new Error('The browser stores no more', { cause });
      }
      opened.set(entry, { sealed, text });
    },
    remove(name) {
      const entry = entryName(name);
      localStorage.removeItem(entry);
      opened.delete(entry);
    },
    getAllKeys() {
      return Object.keys(localStorage)
        .filter((entry) => entry.startsWith(prefix))
        .map((entry) =>
          textOrNothing(() =>
            gcmsiv(secret, NAME_NONCE).decrypt(hexToBytes(entry.slice(prefix.length))),
          ),
        )
        .filter((name) => name !== undefined);
    },
  };
}

let isTelling = false;

/** Whoever writes may be at work in the background, where a failure goes unseen. */
function tellFull() {
  if (isTelling) return;
  isTelling = true;
  const endTelling = () => {
    isTelling = false;
  };
  showAlert(
    '存储空间不足',
    '留给网站的存储空间已满，刚才的操作没有保存。请清理浏览器的缓存和网站数据，再试一次。',
    [
      { text: '关闭', style: 'cancel', onPress: endTelling },
      { text: '重新加载', onPress: () => window.location.reload() },
    ],
  );
}

/** Damaged text, or text sealed with another key, counts as not stored. */
function textOrNothing(decrypt: () => Uint8Array): string | undefined {
  try {
    return bytesToUtf8(decrypt());
  } catch {
    return undefined;
  }
}
