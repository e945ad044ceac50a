/*
 * Shows the grids of asset and debt kinds and decides where a tap on a kind leads. Both screens
 * first wait for the experiment answer, then draw the same IconsScreen with their own rows and
 * display map. A tap comes back through onChoose to the screen's choose function, which picks
 * between the mortgage flow, a modal, linking a bank and the manual form. The screens move on
 * through the callbacks in their props, while modals are opened directly.
 */
import {
  Box,
  CardClickable,
  Icon,
  type IconName,
  Row,
  SafeAreaBox,
  ScrollBox,
  Text,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import {
  ASSET_DEBT_TYPE_MAP,
  ASSET_TYPE_DISPLAY_MAP,
  type AssetKind,
  DEBT_TYPE_DISPLAY_MAP,
  type DebtKind,
  isLinkableInvestment,
} from '~/models/netWorth/kinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AddPropertyMortgageFlowDocument } from './AddPropertyMortgageFlow.generated';

/**
 * Rows from top to bottom. IconsScreen uses the first kind of a row as its React key, so no two
 * rows in one grid may start with the same kind.
 */
const ASSET_ROWS: AssetKind[][] = [
  ['cash', 'savings', 'checking'],
  ['vehicle', 'property', 'crypto'],
  ['investment', 'plan_401k', 'plan_529'],
  ['gold_silver', 'jewelry', 'collectibles'],
  ['instrument', 'boat', 'other'],
];

const DEBT_ROWS: DebtKind[][] = [
  ['credit', 'mortgage', 'auto'],
  ['personal', 'student', 'other'],
];

const EDGES = ['bottom'] as const;

interface GridProps<Kind extends string> {
  rows: Kind[][];
  display: Record<Kind, { label: string; velmorIcon: IconName }>;
  onChoose: (kind: Kind) => void;
}

const IconsScreen = <Kind extends string>({ rows, display, onChoose }: GridProps<Kind>) => (
  <ScrollBox flex={1} backgroundColor="qz-color-surface-default">
    <SafeAreaBox edges={EDGES}>
      <Box p={2} gap={1.5}>
        {rows.map((row) => (
          <Row key={row[0]} gap={1.5}>
            {row.map((kind) => (
              <Box key={kind} flex={1}>
                <CardClickable
                  variant="secondary"
                  accessibilityLabel={display[kind].label}
                  onPress={() => onChoose(kind)}
                >
                  <Box pv={3} gap={1} alignItems="center">
                    <Icon name={display[kind].velmorIcon} />
                    <Text.CaptionRegular align="center">{display[kind].label}</Text.CaptionRegular>
                  </Box>
                </CardClickable>
              </Box>
            ))}
          </Row>
        ))}
      </Box>
    </SafeAreaBox>
  </ScrollBox>
);

/**
 * True only for the exact slug 'add-property-mortgage-flow_on'. Another slug, or none at all,
 * counts as off, so the screens then fall back to their ordinary paths.
 */
function useAddPropertyMortgageFlowCohort() {
  const [state] = useQuery({ query: AddPropertyMortgageFlowDocument });
  const answer = state.data?.viewer?.addPropertyMortgageFlow?.slug;
  const { slug, fetching } = useVariantInTime('add-property-mortgage-flow', answer, state);
  return { data: slug === 'add-property-mortgage-flow_on', fetching };
}

function useLinkBank(onSuccess: () => void) {
  const { connectNewMasterAccount } = useConnectAccount();
  return () =>
    void connectNewMasterAccount({
      institutionConnectPurpose: 'net_worth_asset',
      shouldPromptForAnotherLink: false,
      shouldPromptForLinkedAccountUpdateFirst: true,
      onSuccess,
    });
}

interface Shared {
  /** Called after a bank was linked. */
  onSuccess: () => void;
  navigateToAddManualDebt: (params: { type: DebtKind; label: string }) => void;
}

interface AssetProps extends Shared {
  navigateToAddManualAsset: (params: { type: AssetKind; label: string }) => void;
  navigateToAddMortgageInquery: () => void;
}

/**
 * Takes the label from the debt map, so a loan that starts from an asset tile is named as a debt
 * and not as the asset.
 */
const debtForm = (type: DebtKind) => ({ type, label: DEBT_TYPE_DISPLAY_MAP[type].label });

/**
 * Has the same background colour as IconsScreen, so the background does not change when the grid
 * replaces it.
 */
const Blank = () => <Box flex={1} backgroundColor="qz-color-surface-default" />;

export function AddAssetScreen({
  onSuccess,
  navigateToAddManualDebt,
  navigateToAddManualAsset,
  navigateToAddMortgageInquery,
}: AssetProps) {
  const { data: hasWizard, fetching } = useAddPropertyMortgageFlowCohort();
  const onLink = useLinkBank(onSuccess);
  // The order of the branches matters. With the experiment on, 'property' goes to the mortgage
  // flow; with it off, it gets the loan prompt that 'vehicle' always gets. Savings and checking go
  // straight to linking, with no manual choice, while linkable investments offer both.
  const choose = (type: AssetKind) => {
    const onAddManually = () =>
      navigateToAddManualAsset({ type, label: ASSET_TYPE_DISPLAY_MAP[type].label });
    // Must stay ahead of the next branch, which also matches 'property' and would otherwise hide
    // the mortgage flow.
    if (type === 'property' && hasWizard) navigateToAddMortgageInquery();
    else if (type === 'property' || type === 'vehicle')
      void openModal(Route.AppModal_GrowAddAssetLoanPrompt, {
        type,
        // The debt form needs a debt kind, so the asset kind is translated first. The asset's own
        // kind and label are used only on the onNoLoan path.
        onLoan: () => navigateToAddManualDebt(debtForm(ASSET_DEBT_TYPE_MAP[type])),
        onNoLoan: onAddManually,
      });
    else if (type === 'savings' || type === 'checking') onLink();
    else if (isLinkableInvestment(type))
      void openModal(Route.AppModal_GrowAddAccountTypeOptions, { type, onLink, onAddManually });
    else onAddManually();
  };
  // The grid waits for the experiment answer because choose reads hasWizard at the moment of the
  // tap.
  return fetching ? (
    <Blank />
  ) : (
    <IconsScreen rows={ASSET_ROWS} display={ASSET_TYPE_DISPLAY_MAP} onChoose={choose} />
  );
}

export function AddDebtScreen({
  onSuccess,
  navigateToAddManualDebt,
  navigateToAddStartDate,
}: Shared & { navigateToAddStartDate: () => void }) {
  const { data: hasWizard, fetching } = useAddPropertyMortgageFlowCohort();
  const onLink = useLinkBank(onSuccess);
  const choose = (type: DebtKind) => {
    const onAddManually = () => navigateToAddManualDebt(debtForm(type));
    // Without the experiment a mortgage falls through to the manual form. Only 'credit' offers a
    // choice between linking and manual entry.
    if (type === 'mortgage' && hasWizard) navigateToAddStartDate();
    else if (type === 'credit')
      void openModal(Route.AppModal_GrowAddAccountTypeOptions, { type, onLink, onAddManually });
    else onAddManually();
  };
  return fetching ? (
    <Blank />
  ) : (
    <IconsScreen rows={DEBT_ROWS} display={DEBT_TYPE_DISPLAY_MAP} onChoose={choose} />
  );
}
