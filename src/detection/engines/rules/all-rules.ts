import { accounts, maskedCards } from './accounts';
import { addressBlocks, labelledAddresses, placeLines } from './addresses';
import { companies, namedFirms } from './companies';
import { centralEurope } from './countries-central-europe';
import { easternEuropeAndMiddleEast } from './countries-east';
import { eastAsia } from './countries-east-asia';
import { englishSpeaking } from './countries-english-speaking';
import { latinAmerica } from './countries-latin-america';
import { westernEurope } from './countries-western-europe';
import { datesByForm } from './dates-by-form';
import { labelled } from './labelled';
import { logins, namedPasswords } from './logins';
import { labelledNames } from './names';
import { namesByForm } from './names-by-form';
import { addressesOnTheNet, addressNumbers } from './net';
import { paperNumbers } from './paper-numbers';
import { phones } from './phones';
import type { Rule } from './rule';
import { secrets } from './secrets';
import { streets } from './streets';
import { iberianStreets } from './streets-iberia';
import { chatUsers, shellUsers, ticketUsers } from './users';
import { labelledParcels, vehiclesAndParcels } from './vehicles-and-parcels';
import { writtenDates } from './written-dates';

/** Rules whose value begins with a digit, with "+" or "(" and a digit, or with up to six capitals and a digit. */
export const numberRules: readonly Rule[] = [
  ...accounts,
  ...phones,
  ...addressNumbers,
  ...datesByForm,
  ...placeLines,
  ...vehiclesAndParcels,
  ...centralEurope,
  ...westernEurope,
  ...englishSpeaking,
  ...latinAmerica,
  ...easternEuropeAndMiddleEast,
  ...eastAsia,
];

/** Rules with words in `after`. */
export const labelledRules: readonly Rule[] = [
  ...labelled,
  ...logins,
  ...paperNumbers,
  ...labelledParcels,
  ...ticketUsers,
  ...labelledNames,
  ...labelledAddresses,
  ...namedFirms,
];

/** All others. */
export const textRules: readonly Rule[] = [
  ...addressesOnTheNet,
  ...shellUsers,
  ...chatUsers,
  ...namesByForm,
  ...secrets,
  ...namedPasswords,
  ...maskedCards,
  ...companies,
  ...streets,
  ...iberianStreets,
  ...addressBlocks,
  ...writtenDates,
];
