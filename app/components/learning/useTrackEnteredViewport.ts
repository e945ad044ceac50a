import { DateTime } from 'luxon';
import { addViews } from '~/state/slices/finEdContent/addViews';
import { getStore } from '~/state/store/getStore';

/** Records that the user has seen a learning item, at most once per entry point and day. */
export const useTrackEnteredViewport = ({
  itemId,
  entryPoint,
}: {
  itemId: string;
  entryPoint: string;
}) => ({
  onEnterViewport: (): void => {
    const ts = DateTime.local().toISODate();
    const views = getStore().getState().finEdContent.contentViews[itemId];
    if (views?.some((view) => view.ts === ts && view.entryPoint === entryPoint)) return;
    addViews({ [itemId]: [{ entryPoint, ts }] });
  },
});
