/*
 * Introduces the energy partner before its page is opened. The main button hands control back
 * through `onContinue`, so the caller decides what comes next, while the disclosure opens the
 * offer terms directly.
 */
import { Button, Pictogram, ScreenTitle } from '~/component-library';
import { MonitoringDisclosure } from '~/components/offers/MonitoringDisclosure';
import { openOfferTerms } from '~/components/offers/openOfferTerms';
import { PartnerStep } from '~/components/offers/PartnerStep';

/**
 * Defined outside the screen, so that it stays the same component between renders and React does
 * not mount it anew.
 */
const TownhousePictogram = () => <Pictogram name="townhouse" size={128} hasContainer />;

export const ArborInformationScreen = ({ onContinue }: { onContinue: () => void }) => (
  <PartnerStep
    footer={
      <>
        <Button label="Take me to Arbor" width="full-width" onPress={onContinue} />
        <MonitoringDisclosure onPress={openOfferTerms} />
      </>
    }
  >
    <ScreenTitle
      align="center"
      pictogram={{ size: 'large', isCustomPicto: <TownhousePictogram />, accessibilityLabel: '' }}
      title="Arbor can help lower your energy bill for free."
      description="Arbor helps you automatically lower your electric supply rate. Start saving up to $593/yr."
    />
  </PartnerStep>
);
