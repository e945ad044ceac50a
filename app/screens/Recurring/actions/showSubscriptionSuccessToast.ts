import { Toast } from '~/component-library';

const ABOVE_TAB_BAR = 60;

export const showSubscriptionSuccessToast = (toast: { title: string; message: string }): void =>
  Toast.show({
    variant: 'success',
    title: toast.title,
    description: toast.message,
    offsetBottom: ABOVE_TAB_BAR,
  });
