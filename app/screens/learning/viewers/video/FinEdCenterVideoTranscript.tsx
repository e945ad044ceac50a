/*
 * Shows the transcript of a video as scrolling Markdown and reports that it was viewed.
 */
import { useEffect } from 'react';
import { SafeAreaBox, ScrollBox } from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { MarkdownContent } from '../markdown/MarkdownContent';
import { useFinEdCenterContentTrackEvent } from '../useFinEdCenterContentTrackEvent';

export function FinEdCenterVideoTranscript({
  content,
  entryPoint,
}: ParamsOf<Route.AppModal_FinEdCenterVideoTranscript>) {
  const { videoTranscriptViewedEvent } = useFinEdCenterContentTrackEvent(content, entryPoint);
  // The event exists for items of type video alone, hence the optional call. It is memoized by
  // item and entry point, so rendering again with the same ones sends no second report.
  useEffect(() => videoTranscriptViewedEvent?.(), [videoTranscriptViewedEvent]);
  return (
    <ScrollBox flex={1} backgroundColor="qz-color-fill-subtle" focusable>
      <SafeAreaBox edges={['bottom']} p={3} gap={2}>
        <MarkdownContent content={content.content.transcript} />
      </SafeAreaBox>
    </ScrollBox>
  );
}
