import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { CreateManualAssetBackedDebtInput } from '~/graphql/schema.generated';
import type { withRequestKey } from '~/graphql/withRequestKey';
import { createManualAssetBackedDebt } from '~/mutations/netWorth/createManualAssetBackedDebt';
import { showAlert } from '~/navigation/helpers/showAlert';
import { AssetsToAskAboutDocument } from './AssetsToAskAbout.generated';

const isFor = (name: string) =>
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
  // Taken for "none", a failure would add what is there a second time.
  if (error) throw error;
  for (const { id, name } of data?.viewer?.netWorth.assetsToAskAbout ?? [])
    if (await isFor(name)) return id;
  return null;
}

/** The home or car may be there already. `addOne` gives the request its key. */
export const addLoanWithAsset = (
  input: CreateManualAssetBackedDebtInput,
  addOne: typeof withRequestKey,
) =>
  addOne('createManualAssetBackedDebt', input, async (keyed) =>
    createManualAssetBackedDebt({ ...keyed, existingAssetId: await askForAsset(input) }),
  );
