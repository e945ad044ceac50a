import { useEffect, useState } from 'react';
import { fetchWithTimeout } from '~/api/fetchWithTimeout';
import { getStaticUrl } from '~/config/getStaticUrl';

/** Returns the URL of the landscape picture if the file exists, and otherwise of the square one. */
export function useGetRectThumbnailIfAvail(rectangle: string, square: string): string {
  const [url, setUrl] = useState(() => getStaticUrl(square));
  useEffect(() => {
    let isWanted = true;
    const settle = (exists: boolean) =>
      isWanted && setUrl(getStaticUrl(exists ? rectangle : square));
    fetchWithTimeout(getStaticUrl(rectangle), { method: 'HEAD' }).then(
      ({ ok }) => settle(ok),
      () => settle(false),
    );
    return () => {
      isWanted = false;
    };
  }, [rectangle, square]);
  return url;
}
