import { CommonActions } from '@react-navigation/native';
import { useCallback, useEffect, useRef, type ComponentType } from 'react';
import { getNames } from '~/analytics/getNames';
import type { VelmorLoansFormState } from '~/models/offers/VelmorLoansFormState';
import { SystemBack } from '~/navigation/frames/SystemBack';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { VelmorLoansAddress } from '~/screens/loans/application/VelmorLoansAddress';
import { VelmorLoansCommunicationConsent } from '~/screens/loans/application/VelmorLoansCommunicationConsent';
import { VelmorLoansContact } from '~/screens/loans/application/VelmorLoansContact';
import { VelmorLoansIncome } from '~/screens/loans/application/VelmorLoansIncome';
import { VelmorLoansPurpose } from '~/screens/loans/application/VelmorLoansPurpose';
import { VelmorLoansResidence } from '~/screens/loans/application/VelmorLoansResidence';
import { VelmorLoansIntroduction } from '~/screens/loans/intro/VelmorLoansIntroduction';
import type { LoanLink } from '~/screens/loans/LoanLink';
import { VelmorLoansError } from '~/screens/loans/outcomes/VelmorLoansError';
import { VelmorLoansNoOffers } from '~/screens/loans/outcomes/VelmorLoansNoOffers';
import { VelmorLoansOffers } from '~/screens/loans/outcomes/VelmorLoansOffers';
import { VelmorLoansWebview } from '~/screens/loans/outcomes/VelmorLoansWebview';
import { closeLoadingNotice } from '~/screens/loans/submit/loadingNotice';
import { VelmorLoansSubmit } from '~/screens/loans/submit/VelmorLoansSubmit';
import { screenFor } from '../screenFor';
import { displayExitConfirmationModal } from './displayExitConfirmationModal';
import type { LoansRoute } from './getInitialRoute';
import { openLinkOnStack } from './openLinkOnStack';
import { useLoansFlow, type Outcome } from './useLoansFlow';
import { VelmorLoansScreenWrapper } from './VelmorLoansScreenWrapper';

const framed = <Props extends object>(route: LoansRoute, Content: ComponentType<Props>) =>
  function Framed(props: Props) {
    return (
      <VelmorLoansScreenWrapper route={route}>
        <Content {...props} />
      </VelmorLoansScreenWrapper>
    );
  };

const linkOpener =
  (navigation: AppNavigation) =>
  ({ isPdf, filename, ...link }: LoanLink) =>
    openLinkOnStack({
      ...link,
      navigation,
      pdfParams: { isPdf, filename, pdfScreenRoute: Route.VelmorLoans_ViewPDF },
    });

function useContinueTo(next: Exclude<LoansRoute, Route.VelmorLoans_ViewPDF>) {
  const { addToApplication } = useLoansFlow();
  const navigation = useAppNavigation();
  return (values: Partial<VelmorLoansFormState>) => {
    addToApplication(values);
    navigation.navigate(next);
  };
}

export const Introduction = framed(Route.VelmorLoans_Introduction, function Introduction() {
  const navigation = useAppNavigation();
  const cohort = useLoansFlow().viewer.velmorLoansIntroCohort;
  return (
    <VelmorLoansIntroduction
      useNewIntro={cohort?.slug === 'partnerships-velmor-loans-scrollable-intro_on'}
      onContinue={() => navigation.navigate(Route.VelmorLoans_Contact)}
      onOpenLink={linkOpener(navigation)}
    />
  );
});

export function Contact() {
  const closeModal = useCloseModal();
  const askToLeave = useCallback(() => displayExitConfirmationModal(closeModal), [closeModal]);
  const { name, email } = useLoansFlow().viewer;
  const { firstName, lastName = '' } = getNames(name ?? '');
  return (
    <SystemBack onPress={askToLeave}>
      <VelmorLoansScreenWrapper route={Route.VelmorLoans_Contact}>
        <VelmorLoansContact
          initialContact={{ firstName, lastName, emailAddress: email ?? '' }}
          onContinue={useContinueTo(Route.VelmorLoans_Residence)}
        />
      </VelmorLoansScreenWrapper>
    </SystemBack>
  );
}

export const Residence = framed(Route.VelmorLoans_Residence, function Residence() {
  return <VelmorLoansResidence onContinue={useContinueTo(Route.VelmorLoans_Address)} />;
});

export const Address = framed(Route.VelmorLoans_Address, function Address() {
  return <VelmorLoansAddress onContinue={useContinueTo(Route.VelmorLoans_Income)} />;
});

export const Income = framed(Route.VelmorLoans_Income, function Income() {
  return <VelmorLoansIncome onContinue={useContinueTo(Route.VelmorLoans_Purpose)} />;
});

export const Purpose = framed(Route.VelmorLoans_Purpose, function Purpose() {
  return <VelmorLoansPurpose onContinue={useContinueTo(Route.VelmorLoans_Submit)} />;
});

export const Submit = framed(Route.VelmorLoans_Submit, function Submit() {
  const { viewer, formState, setOutcome } = useLoansFlow();
  const navigation = useAppNavigation();
  // False once the result is shown or the flow is closed, so that a late response does not open
  // another page.
  const isAwaited = useRef(true);
  useEffect(() => {
    isAwaited.current = true;
    return () => {
      isAwaited.current = false;
    };
  }, []);

  const endIn = async (name: LoansRoute, outcome: Outcome) => {
    if (!isAwaited.current) return;
    isAwaited.current = false;
    setOutcome(outcome);
    await closeLoadingNotice();
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  };

  return (
    <VelmorLoansSubmit
      formState={formState}
      address={formState.address}
      initialPhoneNumber={viewer.mobile_phone_number}
      onOpenLink={linkOpener(navigation)}
      onClickCommunicationConsent={() =>
        navigation.navigate(Route.VelmorLoans_CommunicationConsent)
      }
      navigateToVelmorLoansOffers={(outcome) => void endIn(Route.VelmorLoans_Offers, outcome)}
      navigateToVelmorLoansNoOffers={() => void endIn(Route.VelmorLoans_NoOffers, {})}
      navigateToVelmorLoansError={(outcome) => void endIn(Route.VelmorLoans_Error, outcome)}
    />
  );
});

export const VelmorLoansCommunicationConsentScreen = framed(
  Route.VelmorLoans_CommunicationConsent,
  function CommunicationConsent() {
    const navigation = useAppNavigation();
    return (
      <VelmorLoansCommunicationConsent
        onClose={() => navigation.goBack()}
        onOpenLink={({ uri }) => openLinkOnStack({ uri, navigation, backgroundColor: 'white' })}
      />
    );
  },
);

export const Offers = framed(Route.VelmorLoans_Offers, function Offers() {
  return <VelmorLoansOffers offers={useLoansFlow().outcome.offers} />;
});

export const NoOffers = framed(Route.VelmorLoans_NoOffers, VelmorLoansNoOffers);

export const Failure = framed(Route.VelmorLoans_Error, function Failure() {
  const navigation = useAppNavigation();
  const openWebview = () => navigation.navigate(Route.VelmorLoans_Webview);
  return <VelmorLoansError navigateToVelmorLoansWebview={openWebview} />;
});

export const Webview = framed(Route.VelmorLoans_Webview, function Webview() {
  return <VelmorLoansWebview leadStatus={useLoansFlow().outcome.leadStatus} />;
});

const PDFView = screenFor(Route.VelmorLoans_ViewPDF);

export const ViewPDF = framed(
  Route.VelmorLoans_ViewPDF,
  ({ route: { params }, navigation }: ScreenProps<Route.VelmorLoans_ViewPDF>) => (
    <PDFView
      source={params.uri}
      filename={params.filename ?? 'document.pdf'}
      boxProps={{ backgroundColor: 'qz-color-surface-subtle' }}
      setHeaderRight={(headerRight) => navigation.setOptions({ headerRight })}
    />
  ),
);
