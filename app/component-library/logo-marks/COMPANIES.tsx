import type { ReactElement } from 'react';
import { CompanyLogo, type CompanyLogoOptions } from './CompanyLogo';

/** The logos of the companies in the Velmor group. */
export const COMPANIES = {
  velmor: (options) => <CompanyLogo name={['velmor']} {...options} />,
  loans: (options) => <CompanyLogo name={['velmor', 'loans']} {...options} />,
} satisfies Record<string, (options: CompanyLogoOptions) => ReactElement>;
