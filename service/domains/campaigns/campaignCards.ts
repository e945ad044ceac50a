export const campaignCards = (_origin: string): object[] => [];
