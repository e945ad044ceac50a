/*
 * Provides the switches that include or exclude all homes, or all checking accounts, at once. Both
 * wrap one component that picks its texts by asset type and runs the mutation through `runChange`,
 * so that the page knows when a change is under way.
 */
import { toggleBatchIncludeInNetWorth } from '~/mutations/netWorth/toggleBatchIncludeInNetWorth';
import { handleMutationError } from '~/graphql/handleMutationError';
import { showExplanation } from './explanations';
import { ToggleFooter } from './ToggleFooter';

type Assets = readonly { includeInNetWorth: boolean }[];

export interface Recount {
  isRecounting: boolean;
  runChange: (change: () => Promise<unknown>) => Promise<void>;
}

const SWITCHES = {
  home: { title: 'Include homes in Net Worth', explanation: 'include_home' },
  checking: { title: 'Include checking in Net Worth', explanation: 'checking' },
} as const;

function InclusionToggle({
  assetType,
  assets,
  isRecounting,
  runChange,
}: Recount & {
  assetType: keyof typeof SWITCHES;
  assets: Assets;
}) {
  // Without such assets the switch would have nothing to act on.
  if (assets.length === 0) return null;
  // `assetType` selects the texts here and is also the only thing that tells the mutation which
  // accounts to change; no ids are sent.
  const { title, explanation } = SWITCHES[assetType];
  return (
    <ToggleFooter
      title={title}
      isOn={assets.some((asset) => asset.includeInNetWorth)}
      isLoading={isRecounting}
      onChange={(includeInNetWorth) =>
        void runChange(() =>
          toggleBatchIncludeInNetWorth({ includeInNetWorth, assetType }).catch(handleMutationError),
        )
      }
      openInfoModal={() => showExplanation(explanation)}
    />
  );
}

/**
 * The rest object named `runChange` holds both `isRecounting` and the function `runChange`.
 */
export const IncludeHomesInNetWorthToggle = ({
  homeAssets,
  ...runChange
}: Recount & { homeAssets: Assets }) => (
  <InclusionToggle {...runChange} assetType="home" assets={homeAssets} />
);

export const IncludeCheckingInNetWorthToggle = ({
  checkingAssets,
  ...runChange
}: Recount & { checkingAssets: Assets }) => (
  <InclusionToggle {...runChange} assetType="checking" assets={checkingAssets} />
);
