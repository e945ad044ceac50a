/*
 * Keeps the bill under negotiation together with its images, and types the context that can hand
 * them to screens. The route's params supply the first bill, `beginFlow` swaps in another with no
 * images, and the image changes go through `changeImages`.
 */
import { createContext, useCallback, useState } from 'react';
import type {
  BeginFlow,
  BillImage,
  BillNegotiationData,
} from '~/screens/billNegotiation/BillNegotiationData';
import { getSubscriptionInfo, type BillNegotiationParams } from './getInitialRoute';

export function useFlowState(params: BillNegotiationParams, isFrictionReduced: boolean) {
  const [billNegotiationData, setData] = useState<BillNegotiationData>(() => ({
    ...getSubscriptionInfo(params),
    billImages: [],
  }));
  const beginFlow = useCallback<BeginFlow>((bill) => setData({ ...bill, billImages: [] }), []);
  const changeImages = (change: (images: BillImage[]) => BillImage[]) =>
    setData((data) => ({ ...data, billImages: change(data.billImages) }));
  return {
    params,
    isFrictionReduced,
    billNegotiationData,
    beginFlow,
    fromFendWell: params.fromFendWell,
    // An image whose `uri` is already listed moves to the end instead of appearing twice: adding a
    // to [a, b] gives [b, a].
    addBillImage: (image: BillImage) =>
      changeImages((images) => [...images.filter(({ uri }) => uri !== image.uri), image]),
    removeBillImage: (index: number) =>
      changeImages((images) => images.filter((_, place) => place !== index)),
    clearBillImages: () => changeImages(() => []),
  };
}

export type Flow = ReturnType<typeof useFlowState>;

export const FlowContext = createContext<Flow | null>(null);
