import { parseResultUrl, RESULT_FRAGMENTS } from './parseResultUrl';

export interface ResultHandlers {
  onSuccess: (url: URL) => void;
  onFailure: (url: URL) => void;
  onNoMatch: (unknown: { url: string; error?: Error }) => void;
}

export const createResultUrlHandler =
  ({ onSuccess, onFailure, onNoMatch }: ResultHandlers) =>
  (text: string): void => {
    const result = parseResultUrl(text);
    if (result.type === 'invalid-url') onNoMatch({ url: text, error: result.error });
    else if (result.type === 'no-match') onNoMatch({ url: text });
    else if (result.fragment === RESULT_FRAGMENTS.success) onSuccess(result.url);
    else onFailure(result.url);
  };
