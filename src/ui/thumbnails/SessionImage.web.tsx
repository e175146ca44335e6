/*
 * Shows a public picture by its address, and one that needs the session through a fetch whose
 * result becomes an object URL. The effect owns that URL: it makes it, stores it with the address
 * it belongs to, and revokes it when the address changes or the component leaves.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image} from 'react-native';
import {type SessionImageProps} from './SessionImage';
import {sessionOf} from './sessionOf';

/** A browser sends no headers for a picture: it is fetched as data and shown from memory. */
export function SessionImage({url, onLoadEnd, ...rest}: SessionImageProps) {
  const headers = sessionOf(url);
  const [fetched, setFetched] = useState<{url: string; uri: string}>();
  // Reaches the latest `onLoadEnd` without making it a dependency, so a new callback doesn't fetch
  // the picture again.
  const onFailure = useEffectEvent(() => onLoadEnd?.());
  // A boolean is compared by value; as a dependency, a headers object made anew in a render would
  // restart the fetch.
  const isPrivate = Boolean(headers);

  useEffect(() => {
    if (!url || !isPrivate) return;
    const leaving = new AbortController();
    let uri: string | undefined;
    void (async () => {
      try {
        const reply = await fetch(url, {headers: sessionOf(url), signal: leaving.signal});
        if (!reply.ok) throw new Error(`Picture: ${reply.status}`);
        const picture = await reply.blob();
        // An object URL made after the clean-up would have nobody left to revoke it.
        if (leaving.signal.aborted) return;
        uri = URL.createObjectURL(picture);
        setFetched({url, uri});
      } catch {
        if (!leaving.signal.aborted) onFailure();
      }
    })();
    return () => {
      leaving.abort();
      if (uri) URL.revokeObjectURL(uri);
    };
  }, [url, isPrivate]);

  // After a change from one private address to another, `fetched` still holds the former picture,
  // whose URL is revoked. Comparing addresses shows nothing until the new one arrives.
  const uri = isPrivate ? (fetched?.url === url ? fetched?.uri : undefined) : url;
  return <Image {...rest} source={{uri}} onLoadEnd={onLoadEnd} />;
}
