/*
 * Loads the user's quote status and hands it to TrellisNativeFlow along with its own props. Until
 * a viewer arrives, it shows a loader, so the flow can count on trellisQuotes from its first
 * render.
 */
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { makeUrlTrackingParams } from '~/utilities/links/makeUrlTrackingParams';
import { TrellisOfferDocument } from '../Trellis.generated';
import { TrellisNativeFlow, type TrellisFlowProps } from './TrellisNativeFlow';

export function TrellisOfferScreen(props: TrellisFlowProps) {
  const [{ data }] = useQuery({
    query: TrellisOfferDocument,
    variables: { urlTrackingParams: makeUrlTrackingParams(props.queryParams) },
    isEssential: true,
  });
  if (!data?.viewer) return <ScreenLoader loading />;
  return <TrellisNativeFlow {...props} trellisQuotes={data.viewer.trellisQuotes} />;
}
