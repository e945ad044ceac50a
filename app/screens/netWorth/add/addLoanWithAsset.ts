import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { CreateManualAssetBackedDebtInput } from '~/graphql/schema.generated';
import type { withRequestKey } from '~/graphql/withRequestKey';
import { createManualAssetBackedDebt } from '~/mutations/netWorth/createManualAssetBackedDebt';
import { showAlert } from '~/navigation/helpers/showAlert';
import { AssetsToAskAboutDocument } from './AssetsToAskAbout.generated';

const confirmLoanIsFor = (name: string) =>
  new Promise<boolean>((resolve) => {
    void showAlert({
      title: `Is this loan for ${name}?`,
      canClose: false,
      buttons: [
        { text: 'Yes', onPress: () => resolve(true) },
        { text: 'No', variant: 'secondary' },
      ],
      onDismiss: () => resolve(false),
    });
  });

async function askForAsset({ type, propertyAddress }: CreateManualAssetBackedDebtInput) {
  const { data, error } = await executeGraphQLQuery(
    AssetsToAskAboutDocument,
    { loanType: type, propertyAddress: propertyAddress ?? null },
    { requestPolicy: 'network-only' },
  );
  // A failed request must not look like an empty list. Otherwise, the same home or car could be
  // added twice.
  if (error) throw error;
  for (const { id, name } of data?.viewer?.netWorth.assetsToAskAbout ?? [])
    if (await confirmLoanIsFor(name)) return id;
  return null;
}

/**
 * Adds a loan together with its home or car. First asks whether the user has already added that
 * home or car.
 */
export const addLoanWithAsset = (
  input: CreateManualAssetBackedDebtInput,
  addOne: typeof withRequestKey,
) =>
  addOne('createManualAssetBackedDebt', input, async (keyed) =>
    createManualAssetBackedDebt({ ...keyed, existingAssetId: await askForAsset(input) }),
  );
