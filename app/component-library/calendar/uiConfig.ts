/** The month picker's rows, with three months each. */
export const uiConfig = [
  [
    { label: 'Jan', numVal: 1 },
    { label: 'Feb', numVal: 2 },
    { label: 'Mar', numVal: 3 },
  ],
  [
    { label: 'Apr', numVal: 4 },
    { label: 'May', numVal: 5 },
    { label: 'Jun', numVal: 6 },
  ],
  [
    { label: 'Jul', numVal: 7 },
    { label: 'Aug', numVal: 8 },
    { label: 'Sep', numVal: 9 },
  ],
  [
    { label: 'Oct', numVal: 10 },
    { label: 'Nov', numVal: 11 },
    { label: 'Dec', numVal: 12 },
  ],
] as const;
