import { gcmsiv } from '@noble/ciphers/aes.js';
import {
  bytesToHex,
  bytesToUtf8,
  hexToBytes,
  managedNonce,
  utf8ToBytes,
} from '@noble/ciphers/utils.js';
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
      localStorage.setItem(entry, sealed);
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

/** Damaged text, or text sealed with another key, counts as not stored. */
function textOrNothing(decrypt: () => Uint8Array): string | undefined {
  try {
    return bytesToUtf8(decrypt());
  } catch {
    return undefined;
  }
}
