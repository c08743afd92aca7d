import { codes, pageTexts, text } from '@/content/pageTexts';
import { entryOf } from '@/core/records/json';

const page = 'editYourProfileAddressPage';

/** "AL Alabama, AK Alaska" as codes. */
const statesOf = (list: string) => list.split(', ').map(state => ({ value: state.slice(0, 2), label: state.slice(3) }));

const state = {
  state: text('profile-state-text', 'State', 'Select to update your state'),
  selectState: text('edit-address-select-state-text', 'Select State'),
  stateError: text('profile-state-error-text', 'Please select your state'),
};
const city = { city: text('profile-city-text', 'City', 'Select to update your city') };
const postalCode = {
  zip: text('profile-postal-text', 'Postal code', 'Select to update your postal code'),
  zipEmptyError: text('profile-postal-code-error-text', 'Please enter your postal code'),
};
const zipError = { zipError: text('profile-zip-code-invalid-error', 'Please enter valid zip code') };
const fiveDigits = { keyboard: 'number', zipMask: '#####', zipCharacters: /\d/ } as const;

/** What addresses are made of, by the code of their country. */
const countries = {
  US: {
    ...fiveDigits,
    name: 'UnitedStates',
    texts: pageTexts(page, {
      ...state,
      ...city,
      ...zipError,
      zip: text('profile-zip-text', 'ZIP code', 'Select to update your zip code'),
      zipEmptyError: text(
        'profile-zip-code-error-text',
        'Please enter your 5-digit zip code without any letters or special',
      ),
      states: codes(
        'united-states-dropdown-list',
        statesOf(
          'AL Alabama, AK Alaska, AZ Arizona, AR Arkansas, CA California, CO Colorado, CT Connecticut, DE Delaware, FL Florida, GA Georgia, HI Hawaii, ID Idaho, IL Illinois, IN Indiana, IA Iowa, KS Kansas, KY Kentucky, LA Louisiana, ME Maine, MD Maryland, MA Massachusetts, MI Michigan, MN Minnesota, MS Mississippi, MO Missouri, MT Montana, NE Nebraska, NV Nevada, NH New Hampshire, NJ New Jersey, NM New Mexico, NY New York, NC North Carolina, ND North Dakota, OH Ohio, OK Oklahoma, OR Oregon, PA Pennsylvania, RI Rhode Island, SC South Carolina, SD South Dakota, TN Tennessee, TX Texas, UT Utah, VT Vermont, VA Virginia, WA Washington, WV West Virginia, WI Wisconsin, WY Wyoming',
        ),
      ),
    }),
  },
  CA: {
    name: 'Canada',
    keyboard: 'text',
    zipMask: '### ###',
    zipCharacters: /[a-zA-Z0-9]/,
    texts: pageTexts(page, {
      ...city,
      ...postalCode,
      state: text('profile-province-text', 'Province', 'Select to update your province'),
      selectState: text('edit-address-select-province-text', 'Select Province'),
      stateError: text('profile-province-error-text', 'Please select your Province'),
      zipError: text('profile-postal-code-invalid-error', 'Please enter valid postal code'),
      states: codes(
        'canada-province-dropdown-list',
        statesOf(
          'AB Alberta, BC British Columbia, MB Manitoba, NB New Brunswick, NL Newfoundland and Labrador, NT Northwest Territories, NS Nova Scotia, NU Nunavut, ON Ontario, PE Prince Edward Island, QC Quebec, SK Saskatchewan, YT Yukon Territory',
        ),
      ),
    }),
  },
  MX: {
    ...fiveDigits,
    name: 'Mexico',
    texts: pageTexts(page, {
      ...state,
      ...postalCode,
      ...zipError,
      city: text('profile-delegation-text', 'Delegation/Town', 'Select to update your delegation or town'),
      states: codes(
        'mexico-state-dropdown-list',
        statesOf(
          'AG AGUASCALIENTES, BN BAJA CALIFORNIA NORTE, BS BAJA CALIFORNIA SUR, CH COAHUILA, CI CHIHUAHUA, CL COLIMA, CP CAMPECHE, CS CHIAPAS, DF DISTRICTO FEDERAL, DG DURANGO, GE GUERRERO, GJ GUANAJUATO, HD HIDALGO, JA JALISCO, MC MICHOACAN, MR MORELOS, MX MEXICO, NA NAYARIT, NL NUEVO LEON, OA OAXACA, PU PUEBLA, QE QUERETARO, QI QUINTANA ROO, SI SINALOA, SL SAN LUIS POTOSI, SO SONORA, TA TAMAULIPAS, TB TABASCO, TL TLAXCALA, VC VERACRUZ, YU YUCATAN, ZA ZACATECAS',
        ),
      ),
    }),
  },
} as const;

export const countryCodes = Object.keys(countries);

export const countryOf = (code: string) => entryOf(countries, code) ?? countries.US;
