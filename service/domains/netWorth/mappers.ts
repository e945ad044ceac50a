export type NetWorth = object;
