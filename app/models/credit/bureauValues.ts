// The spelling of these values must match the credit bureau’s files.

export enum PaymentStatus {
  NoData = 'No Data',
  Ok = 'OK',
  Late30Days = '30Late',
  Late60Days = '60Late',
  Late90Days = '90Late',
  Late120DaysPlus = '120PlusLate',
  ChargeOff = 'ChargeOff',
  Collection = 'Collection',
  Foreclosure = 'Foreclosure',
  VoluntarySurrender = 'VoluntarySurrender',
  Repossession = 'Repossession',
  /**
   * The brackets belong to the value, as they do in the next member.
   */
  PP_PaymentPlan = 'PP [Payment Plan]',
  RF_Repossession_Foreclosure = 'RF [Repossession Foreclosure]',
  /**
   * One single value, commas included. Do not split it into separate statuses.
   */
  Other = 'Insurance/Government Claim, Term Default, Paid By Dealer, BK Petitioned/Discharged/Reaffirmation of Debt Rescinded',
}

export enum AccountClassification {
  /**
   * Classifications are in capitals, unlike the statuses and responsibilities. Comparisons are
   * case-sensitive, so `Revolving` would not equal `REVOLVING`.
   */
  Installment = 'INSTALLMENT',
  RealEstate = 'REAL ESTATE',
  Revolving = 'REVOLVING',
  Collection = 'COLLECTION',
  Other = 'OTHER',
}

export enum AccountStatus {
  Closed = 'Closed',
  Open = 'Open',
}

export enum AccountResponsibility {
  Undesignated = 'Undesignated',
  Individual = 'Individual',
  /**
   * The value is longer than the member's name, so the name cannot stand in for it.
   */
  Joint = 'Joint Account',
  AuthorizedUser = 'Authorized User',
  Cosigner = 'Cosigner',
  OnBehalfOf = 'On Behalf Of',
  Signer = 'Signer',
  Terminated = 'Terminated',
  Business_Commercial = 'Business / Commercial',
  Deceased = 'Deceased',
}
