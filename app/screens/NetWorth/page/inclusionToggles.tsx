/*
 * Offers one switch per asset type that includes or excludes all assets of that type at once. Both
 * exported toggles only pick a type and pass their assets to the shared one, which reads its state
 * from those assets and writes through a batch mutation. A failed mutation goes to the common
 * error handler.
 */
import { toggleBatchIncludeInNetWorth } from '~/mutations/assets/toggleBatchIncludeInNetWorth';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useBusy } from '~/utilities/react/useBusy';
import { showExplanation } from './explanations';
import { ToggleFooter } from './ToggleFooter';

type Assets = readonly { includeInNetWorth: boolean }[];

/**
 * The keys double as the assetType sent with the mutation, so renaming one changes the request.
 */
const SWITCHES = {
  home: { title: 'Include homes in Net Worth', explanation: 'include_home' },
  checking: { title: 'Include checking in Net Worth', explanation: 'checking' },
} as const;

/**
 * One included asset is enough to show the switch as on: with one home of three included it is on,
 * and pressing it then asks to exclude the type as a whole.
 */
function InclusionToggle({
  assetType,
  assets,
}: {
  assetType: keyof typeof SWITCHES;
  assets: Assets;
}) {
  const [isLoading, run] = useBusy();
  // This return has to stay below the hook, which must run on every render. Without assets of the
  // type there is nothing to switch.
  if (assets.length === 0) return null;
  const { title, explanation } = SWITCHES[assetType];
  return (
    <ToggleFooter
      title={title}
      isOn={assets.some((asset) => asset.includeInNetWorth)}
      isLoading={isLoading}
      onChange={(includeInNetWorth) =>
        void run(() =>
          toggleBatchIncludeInNetWorth({ includeInNetWorth, assetType }).catch(handleMutationError),
        )
      }
      openInfoModal={() => showExplanation(explanation)}
    />
  );
}

export const IncludeHomesInNetWorthToggle = ({ homeAssets }: { homeAssets: Assets }) => (
  <InclusionToggle assetType="home" assets={homeAssets} />
);

export const IncludeCheckingInNetWorthToggle = ({ checkingAssets }: { checkingAssets: Assets }) => (
  <InclusionToggle assetType="checking" assets={checkingAssets} />
);
