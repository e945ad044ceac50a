/*
 * Asks for the account details that a negotiation needs and passes the answers on to the next
 * step. The outer component loads the viewer and the questions, with one of two queries depending
 * on whether a node ID is known, and mounts the form only once the viewer is there. The form then
 * drops questions that bill photos cover, offers the viewer's phone and recent address as
 * defaults, and moves on only when no answer wrongly repeats another.
 */
import { useMemo, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Button, ScreenLoader } from '~/component-library';
import type { FormField } from '~/components/dynamicForm/DynamicField';
import { DynamicFormInputs } from '~/components/dynamicForm/DynamicFormInputs';
import { formatRecentAddressForInput } from '~/components/dynamicForm/formatRecentAddressForInput';
import { INPUT_SPECIFIC_PROPS } from '~/components/dynamicForm/InputProps';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import type { BillNegotiationData, FeeParams } from '../BillNegotiationData';
import { Step } from '../Step';
import {
  BillNegotiationInfo_ViewerFragmentDoc,
  BillNegotiationInfoQueryWithNodeIdDocument,
  BillNegotiationInfoQueryWithoutNodeIdDocument,
  type BillNegotiationInfo_ViewerFragment,
} from './BillNegotiationInfo.generated';
import { findRepeatedAnswers, withoutPhotographed } from './infoFormRules';

interface Props {
  billNegotiationData: BillNegotiationData;
  fromFendWell?: boolean | undefined;
  navigateToBillNegotiationPayWhatsFair: (params: FeeParams) => void;
}

interface FormProps extends Props {
  viewer: BillNegotiationInfo_ViewerFragment;
  /**
   * Still the complete list, since the form itself removes the questions that photos answer.
   */
  allFields: readonly FormField[];
  nodeId: string | undefined;
}

function InfoForm({
  viewer,
  allFields,
  nodeId,
  billNegotiationData,
  fromFendWell,
  navigateToBillNegotiationPayWhatsFair,
}: FormProps) {
  const { billImages, serviceName, serviceDescription: billDescription } = billNegotiationData;
  const scrollRef = useRef<ScrollViewInstance>(null);
  const hasPhotos = billImages.length > 0;
  // The filter builds a new array on each call, so the memo keeps one identity across renders for
  // the form hook and the inputs.
  const fields = useMemo(() => withoutPhotographed(allFields, hasPhotos), [allFields, hasPhotos]);
  const opts = useMemo(
    () => ({
      supplementaryDefaults: {
        phone: viewer.mobile_phone_number,
        address: formatRecentAddressForInput(viewer.recentAddress),
      },
    }),
    [viewer],
  );
  const { formProps, handleSubmit, isSubmitting } = useDynamicForm({
    fields,
    opts,
    scrollRef,
    formName: 'BillNegotiationInfo',
    onSubmit: (inputValues) => {
      // Compares trimmed text, so the number 1234 and the text " 1234 " count as the same answer,
      // while two blank answers do not. Only the fields on display are passed, so a question
      // removed because of photos cannot cause a clash.
      const messages = findRepeatedAnswers(fields, inputValues);
      if (Object.keys(messages).length === 0) {
        navigateToBillNegotiationPayWhatsFair({
          viewer,
          inputValues,
          nodeId,
          billNegotiationData,
          billDescription,
          fromFendWell,
        });
      }
      // Returned on both paths: an empty object after navigation, otherwise the messages by field
      // name.
      return messages;
    },
  });
  return (
    <Step
      title="Tell us about your account"
      description={`Our negotiators need these details to speak to ${serviceName || 'your provider'} for you.`}
      scrollRef={scrollRef}
      footer={
        <Button label="Continue" isLoading={isSubmitting} onPress={() => void handleSubmit()} />
      }
    >
      <DynamicFormInputs inputs={fields} formProps={formProps} inputProps={INPUT_SPECIFIC_PROPS} />
    </Step>
  );
}

export function BillNegotiationInfo(props: Props) {
  // The subscription wins over the service when both IDs are present.
  const nodeId =
    props.billNegotiationData.subscriptionId ?? props.billNegotiationData.serviceId ?? undefined;
  // The two pause conditions are opposites, so exactly one of the queries runs.
  const [withNode] = useQuery({
    query: BillNegotiationInfoQueryWithNodeIdDocument,
    variables: { nodeId: nodeId ?? '' },
    pause: !nodeId,
    isEssential: true,
  });
  const [withoutNode] = useQuery({
    query: BillNegotiationInfoQueryWithoutNodeIdDocument,
    pause: Boolean(nodeId),
    isEssential: true,
  });
  const viewer = getFragment(
    BillNegotiationInfo_ViewerFragmentDoc,
    (nodeId ? withNode : withoutNode).data?.viewer,
  );
  if (!viewer) return <ScreenLoader loading />;

  // Stays undefined when the query without a node ran, and the viewer's default questions are then
  // used. An empty list from the node is kept, because only null or undefined falls through to the
  // defaults.
  const node = withNode.data?.subscriptionOrService;
  const ownFields = node && 'billNegotiationFields' in node ? node.billNegotiationFields : null;
  return (
    <InfoForm
      {...props}
      viewer={viewer}
      nodeId={nodeId}
      allFields={ownFields ?? viewer.defaultBillNegotiationFields}
    />
  );
}
