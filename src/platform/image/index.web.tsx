/*
 * Draws a picture in the browser with plain img elements that lie over one another in a View. The
 * placeholder lies beneath and the picture above it; with a transition the two fade across as
 * hasLoaded changes. An address that failed is remembered, and its picture is left out until the
 * source gives another. Apart from the component, loadAhead fetches pictures before they are
 * needed.
 */
import type { ImageSource } from 'expo-image';
import { type CSSProperties, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageProps } from './image-props';

export type { ImageProps };

/** The browser's own picture. That of the library is drawn three times until it shows. */
export function Image({
  source,
  style,
  contentFit = 'cover',
  contentPosition,
  placeholder,
  placeholderContentFit,
  transition,
  tintColor,
  blurRadius,
  recyclingKey,
  loading = 'lazy',
  priority,
  draggable,
  // Without any, screen readers would say the file's name.
  accessibilityLabel = '',
  onLoad,
  onError,
  onLoadEnd,
  ...rest
}: ImageProps) {
  const address = addressOf(source);
  // A filter is found by its id in the whole page, so each picture needs one of its own.
  const tintId = useId();
  const [hasLoaded, setHasLoaded] = useState(!transition);
  // The address and not a mere flag: when the source changes, the new one is tried at once.
  const [failedAddress, setFailedAddress] = useState<string>();
  const fade = (isShown: boolean): CSSProperties | undefined =>
    transition ? { opacity: Number(isShown), transition: `opacity ${transition}ms` } : undefined;

  return (
    <View {...rest} style={[styles.frame, style]}>
      {placeholder && (
        <img
          alt=""
          src={placeholder.uri}
          style={{ ...PICTURE, objectFit: placeholderContentFit, ...fade(!hasLoaded) }}
        />
      )}
      {tintColor && (
        <svg aria-hidden height="0" width="0">
          <filter id={tintId}>
            <feFlood floodColor={String(tintColor)} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        </svg>
      )}
      {address && address !== failedAddress && (
        <img
          alt={accessibilityLabel}
          draggable={draggable}
          fetchPriority={priority === 'normal' ? undefined : (priority ?? undefined)}
          // Without it the last picture stays until the next one has come.
          key={recyclingKey}
          loading={loading ?? undefined}
          onError={() => {
            setFailedAddress(address);
            // With a transition this brings the placeholder back, also when an earlier picture had
            // faded it out.
            setHasLoaded(!transition);
            onError?.({ error: `No picture came from ${address}` });
            onLoadEnd?.();
          }}
          onLoad={({ currentTarget: { currentSrc: url, naturalWidth, naturalHeight } }) => {
            // After this, an address that failed before is tried again if it returns.
            setFailedAddress(undefined);
            setHasLoaded(true);
            const size = { width: naturalWidth, height: naturalHeight };
            onLoad?.({ cacheType: 'none', source: { url, ...size, mediaType: null } });
            onLoadEnd?.();
          }}
          src={address}
          style={{
            ...PICTURE,
            objectFit: contentFit,
            objectPosition: contentPosition,
            ...fade(hasLoaded),
            ...(blurRadius && { filter: `blur(${blurRadius}px)` }),
            ...(tintColor && { filter: `url(#${tintId})` }),
          }}
        />
      )}
    </View>
  );
}

const PICTURE: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/**
 * Cuts off what a blur spreads past the edges.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

/**
 * null counts as an object too and gives undefined, so that no picture is drawn.
 */
const addressOf = (source: string | number | ImageSource | null | undefined) =>
  typeof source === 'object' ? source?.uri : source?.toString();

/** Tells whether all of them have come. */
export function loadAhead(addresses: string[]): Promise<boolean> {
  const loads = addresses.map(
    (address) =>
      new Promise((resolve, reject) => {
        const picture = new window.Image();
        picture.onload = resolve;
        picture.onerror = reject;
        picture.src = address;
      }),
  );
  // The first failure gives false without waiting for the rest; an empty list gives true.
  return Promise.all(loads).then(
    () => true,
    () => false,
  );
}
