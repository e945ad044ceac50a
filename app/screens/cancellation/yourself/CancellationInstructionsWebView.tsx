/*
 * Shows provider-supplied HTML inside the app, styled to match the current theme. The fragment is
 * wrapped into a complete page, handed to InertHtmlView and covered by a loader until the page has
 * loaded. Pressed links come back through openLink, which filters them by scheme.
 */
import { useState } from 'react';
import { Box, ScreenLoader, useTheme } from '~/component-library';
import { getStaticUrl } from '~/config/getStaticUrl';
import { InertHtmlView } from '~/platform/webView/InertHtmlView';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

/**
 * The colors are written into the style sheet as plain values, because the page cannot read the
 * app's theme. A theme change therefore produces a new document.
 */
const compose = (instructions: string, ink: string, paper: string) => `<!doctype html>
<html lang="en"><head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Instructions</title>
<style>
  @font-face { font-family: Inter; src: url(${getStaticUrl('fonts/inter-regular.ttf')}); }
  @font-face { font-family: Inter; font-weight: 500 700;
    src: url(${getStaticUrl('fonts/inter-medium.ttf')}); }
  html { background: ${paper}; }
  body { margin: 0 24px 32px; color: ${ink};
    font: 14px/21px Inter, -apple-system, Roboto, HelveticaNeue, sans-serif; }
  img { max-width: 100%; }
  a { color: inherit; }
  ol, ul { margin-top: 0; padding-left: 24px; }
  li { margin-bottom: 12px; }
</style>
</head><body><div class="instructions md-html">${instructions}</div></body></html>`;

/**
 * Opens only web, email and phone links. Other schemes could run code, or trigger an action in
 * another app.
 */
function openLink(url: string): void {
  if (/^(https?|mailto|tel):/i.test(url)) void openExternalLink(url);
}

export function CancellationInstructionsWebView({
  instructionsHtml,
}: {
  instructionsHtml: string | null | undefined;
}) {
  const { color } = useTheme();
  // Starts as true and is never set back, so the loader covers only the first load.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <Box flex={1} minHeight={180}>
      <InertHtmlView
        title="Cancellation instructions"
        html={compose(
          instructionsHtml ?? '',
          color('qz-color-text-default'),
          color('qz-color-surface-subtle'),
        )}
        onLoadEnd={() => setIsLoading(false)}
        onOpenLink={openLink}
      />
      <ScreenLoader loading={isLoading} />
    </Box>
  );
}
