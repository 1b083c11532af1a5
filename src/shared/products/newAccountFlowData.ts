import type {
  FieldOption,
  NewAccountFlowData,
  NewAccountProduct,
  ProductFormField,
  ProductFormSection,
} from '../types/newAccount';

/** Reads "code description" entries, parted by semicolons, which weigh less than ready records. */
const options = (type: string, entries: string): readonly FieldOption[] =>
  entries.split(/;\s+/).map(entry => {
    const [, code = '', description = ''] = /^(\S+) (.*)$/.exec(entry) ?? [];
    return { code, description, type };
  });

const branches = options(
  '',
  `006 KING STREET BRANCH; 008 DUKE STREET BRANCH; 011 CROSS ROADS BRANCH;
013 NEW KINGSTON BRANCH; 014 KNUTSFORD BOULEVARD BRANCH; 017 HALF WAY TREE BRANCH;
019 CONSTANT SPRING BRANCH; 021 LIGUANEA BRANCH; 024 MANOR PARK BRANCH; 027 UWI MONA BRANCH;
030 PORTMORE BRANCH; 032 SPANISH TOWN BRANCH; 035 OLD HARBOUR BRANCH; 038 LINSTEAD BRANCH;
040 HILLTOP BRANCH; 043 MAY PEN BRANCH; 047 MANDEVILLE BRANCH; 050 SANTA CRUZ BRANCH;
053 BLACK RIVER BRANCH; 056 SAVANNA-LA-MAR BRANCH; 060 NEGRIL BRANCH; 064 MONTEGO BAY BRANCH;
068 FALMOUTH BRANCH; 073 OCHO RIOS BRANCH; 078 PORT MARIA BRANCH; 084 PORT ANTONIO BRANCH;
089 MORANT BAY BRANCH`,
);

const purposes = options(
  'PURAC',
  `001 SAVINGS; 002 INVESTMENT; 004 SALARY; 005 FUNDS TRANSFER; 010 EDUCATION; 011 HOME PURCHASE;
012 RETIREMENT PLANNING; 013 VEHICLE PURCHASE; 014 COMPULSORY SAVINGS/DSRA;
015 SPECIAL OCCASION SAVINGS; 016 GUARANTEE/COLLATERAL; 017 PENSION PAYMENTS;
018 VACATION SAVINGS; 019 CONDITION STIPULATED BY ZAVJ; 020 SPECIAL FUND (DONATIONS);
021 COMMISSION/INTEREST; 022 INHERITANCE/ESTATE FUNDS; 023 STIPENDS/MAINTENANCE/ALLOWANCE`,
);

const sourcesOfFunds = options(
  'SOWTH',
  `001 INHERITANCE; 002 INVESTMENT; 003 LOTTERY WINNINGS; 004 GIFT; 005 INSURANCE;
006 PROFIT FROM BUSINESS; 007 SALE OF ASSET; 008 INCOME; 009 DISABILITY PAYMENTS; 010 REAL ESTATE;
011 OTHER`,
);

const sourcesOfIncome = options(
  'SOINC',
  `001 WAGES; 002 SALARY; 003 COMMISSION; 004 BUSINESS INCOME; 005 SELF-EMPLOYMENT; 006 PENSION;
007 NIS BENEFITS; 008 RENTAL INCOME; 009 DIVIDENDS; 010 INTEREST EARNED; 011 REMITTANCES;
012 ALLOWANCE; 013 MAINTENANCE/CHILD SUPPORT; 014 SCHOLARSHIP/GRANT; 015 STUDENT LOAN;
016 FARMING PROCEEDS; 017 OTHER; 018 INSURANCE PROCEEDS; 019 PROCDS FR SALE OF PROPERTY;
020 PROCDS WTHDRAWN FR OTH FIN INS; 021 PROCDS FR SALE OF VEHICLE; 022 PROCDS FR SALE OF SECURITIES;
023 LOAN PROCEEDS; 024 REDUNDANCY/SEVERANCE PAY; 025 GRATUITY; 026 PARTNER DRAW;
027 PROFESSIONAL FEES; 028 ROYALTIES; 029 CAMBIO PROCEEDS TO FUND OPS`,
);

const countries = options(
  'C4',
  `JM JAMAICA; ABJ ABIJAN; AD ANDORRA; AE UNITED ARAB EMIRATES; AF AFGHANISTAN;
AG ANTIGUA AND BARBUDA; AI ANGUILLA; AL ALBANIA; AM ARMENIA; ANT NETHERLANDS ANTILLES; AO ANGOLA;
AQ ANTARCTICA; AR ARGENTINA; AS AMERICAN SAMOA; AT AUSTRIA; AU AUSTRALIA; AW ARUBA;
AX ALAND ISLANDS; AZ AZERBAIJAN; BA BOSNIA AND HERZEGOVINA; BB BARBADOS; BD BANGLADESH;
BE BELGIUM; BF BURKINA FASO; BG BULGARIA; BH BAHRAIN; BI BURUNDI; BJ BENIN; BL ST BARTHELEMY;
BM BERMUDA; BN BRUNEI; BO BOLIVIA; BQ BONAIRE AND SABA; BR BRAZIL; BS BAHAMAS; BT BHUTAN;
BW BOTSWANA; BY BELARUS; BZ BELIZE; CA CANADA; CC COCOS (KEELING) ISLANDS; CD CONGO (KINSHASA);
CF CENTRAL AFRICAN REPUBLIC; CG CONGO (BRAZZAVILLE); CH SWITZERLAND; CHE SWITZERLAND; CHN CHINA;
CI IVORY COAST; CK COOK ISLANDS; CL CHILE; CM CAMEROON; CN CHINA; CO COLOMBIA; CR COSTA RICA;
CU CUBA; CV CAPE VERDE; CW CURACAO; CX CHRISTMAS ISLAND; CY CYPRUS; CZ CZECH REPUBLIC; DE GERMANY;
DEU GERMANY; DJ DJIBOUTI; DK DENMARK; DM DOMINICA; DO DOMINICAN REPUBLIC; DZ ALGERIA; EC ECUADOR;
EE ESTONIA; EG EGYPT; EH WESTERN SAHARA; ENG ENGLAND; ER ERITREA; ES SPAIN; ESP SPAIN;
ET ETHIOPIA; FI FINLAND; FJ FIJI; FK FALKLAND ISLANDS; FM MICRONESIA; FO FAROE ISLANDS; FR FRANCE;
FRA FRANCE; GA GABON; GB UNITED KINGDOM; GD GRENADA; GE GEORGIA; GF FRENCH GUIANA; GG GUERNSEY;
GH GHANA; GI GIBRALTAR; GL GREENLAND; GM GAMBIA; GN GUINEA; GP GUADELOUPE; GQ EQUATORIAL GUINEA;
GR GREECE; GS SOUTH GEORGIA; GT GUATEMALA; GU GUAM; GW GUINEA-BISSAU; GY GUYANA; HK HONG KONG;
HN HONDURAS; HR CROATIA; HT HAITI; HU HUNGARY; ID INDONESIA; IE IRELAND; IL ISRAEL;
IM ISLE OF MAN; IN INDIA; IO BRITISH INDIAN OCEAN TERRITORY; IQ IRAQ; IR IRAN; IS ICELAND;
IT ITALY; ITA ITALY; JE JERSEY; JO JORDAN; JP JAPAN; JPN JAPAN; KE KENYA; KG KYRGYZSTAN;
KH CAMBODIA; KI KIRIBATI; KM COMOROS; KN ST KITTS AND NEVIS; KP NORTH KOREA; KR SOUTH KOREA;
KW KUWAIT; KY CAYMAN ISLANDS; KZ KAZAKHSTAN; LA LAOS; LB LEBANON; LC ST LUCIA; LI LIECHTENSTEIN;
LK SRI LANKA; LR LIBERIA; LS LESOTHO; LT LITHUANIA; LU LUXEMBOURG; LV LATVIA; LY LIBYA;
MA MOROCCO; MC MONACO; MD MOLDOVA; ME MONTENEGRO; MF ST MARTIN; MG MADAGASCAR;
MH MARSHALL ISLANDS; MK NORTH MACEDONIA; ML MALI; MM MYANMAR; MN MONGOLIA; MO MACAO;
MP NORTHERN MARIANA ISLANDS; MQ MARTINIQUE; MR MAURITANIA; MS MONTSERRAT; MT MALTA; MU MAURITIUS;
MV MALDIVES; MW MALAWI; MX MEXICO; MY MALAYSIA; MZ MOZAMBIQUE; NA NAMIBIA; NC NEW CALEDONIA;
NE NIGER; NF NORFOLK ISLAND; NG NIGERIA; NI NICARAGUA; NIR NORTHERN IRELAND; NL NETHERLANDS;
NLD NETHERLANDS; NO NORWAY; NP NEPAL; NR NAURU; NU NIUE; NZ NEW ZEALAND; OM OMAN;
OTH OTHERS NOT DEFINED; PA PANAMA; PE PERU; PF FRENCH POLYNESIA; PG PAPUA NEW GUINEA;
PH PHILIPPINES; PK PAKISTAN; PL POLAND; PM ST PIERRE AND MIQUELON; PN PITCAIRN ISLANDS;
PR PUERTO RICO; PRT PORTUGAL; PS PALESTINE; PT PORTUGAL; PW PALAU; PY PARAGUAY; QA QATAR;
RE REUNION; RO ROMANIA; RS SERBIA; RU RUSSIA; RW RWANDA; SA SAUDI ARABIA; SB SOLOMON ISLANDS;
SC SEYCHELLES; SCT SCOTLAND; SD SUDAN; SE SWEDEN; SG SINGAPORE; SH ST HELENA; SI SLOVENIA;
SJ SVALBARD AND JAN MAYEN; SK SLOVAKIA; SL SIERRA LEONE; SM SAN MARINO; SN SENEGAL; SO SOMALIA;
SR SURINAME; SS SOUTH SUDAN; ST SAO TOME AND PRINCIPE; SV EL SALVADOR; SX SINT MAARTEN; SY SYRIA;
SZ ESWATINI; TC TURKS AND CAICOS ISLANDS; TD CHAD; TF FRENCH SOUTHERN TERRITORIES; TG TOGO;
TH THAILAND; TJ TAJIKISTAN; TK TOKELAU; TL TIMOR-LESTE; TM TURKMENISTAN; TN TUNISIA; TO TONGA;
TR TURKEY; TT TRINIDAD AND TOBAGO; TV TUVALU; TW TAIWAN; TZ TANZANIA; UA UKRAINE; UG UGANDA;
UM US OUTLYING ISLANDS; US UNITED STATES; UY URUGUAY; UZ UZBEKISTAN; VA VATICAN CITY;
VC ST VINCENT AND THE GRENADINES; VE VENEZUELA; VG BRITISH VIRGIN ISLANDS; VI US VIRGIN ISLANDS;
VN VIETNAM; VU VANUATU; WF WALLIS AND FUTUNA; WLS WALES; WS SAMOA; XK KOSOVO; YE YEMEN;
YT MAYOTTE; ZA SOUTH AFRICA; ZM ZAMBIA; ZW ZIMBABWE`,
);

/** A required choice from a list; what differs is given. */
const field = (
  name: string,
  label: string,
  given: Partial<ProductFormField>,
): ProductFormField => ({
  id: name,
  key: name,
  name,
  heading: null,
  label,
  helperText: { errorText: 'Invalid', helperTextDefault: null },
  required: true,
  optionKey: null,
  options: [],
  inputType: 'custom-autocomplete',
  additionalInformation: null,
  placeholder: null,
  valueType: 'text',
  isDisabled: false,
  isVisible: true,
  ...given,
});

const currencyOptions = (codes: readonly string[]) =>
  codes.map(code => ({ code, description: code, type: 'CURRENCY' }));

const jamaicanDollars = field('currency', 'Currency', {
  helperText: { errorText: 'Invalid currency', helperTextDefault: 'JMD' },
  optionKey: '',
  options: currencyOptions(['JMD']),
  additionalInformation: '',
  isDisabled: true,
  isVisible: false,
});

const netWorth = 'Choose the source of your total net worth';

const sections = (
  currency = jamaicanDollars,
  sourceOfFundsHint = 'Choose the source of funds for the initial deposit',
): readonly ProductFormSection[] => [
  {
    order: 1,
    label: 'Account Details',
    fields: [
      currency,
      field('preferredZavBranch', 'Preferred ZAV Branch', { optionKey: 'sol', options: branches }),
      field('purposeOfAccount', 'Purpose Of Account', {
        optionKey: 'pur-of-acct',
        options: purposes,
      }),
      field('estimatedMonthlyDeposit', 'Estimated Monthly Deposit', {
        inputType: 'numberfield',
        additionalInformation: 'Enter the amount you intend to deposit monthly',
        placeholder: '0.00',
      }),
      field('sourceOfFunds', 'Source Of Funds', {
        optionKey: 'source-of-wealth',
        options: sourcesOfFunds,
        additionalInformation: sourceOfFundsHint,
      }),
      field('sourceOfIncome', 'Source Of Income', {
        optionKey: 'source-of-income',
        options: sourcesOfIncome,
        additionalInformation: netWorth,
      }),
    ],
  },
  {
    order: 2,
    label: 'Tax Residency',
    fields: [
      field('countryOfBirth', 'Country Of Birth', { optionKey: 'country', options: countries }),
    ],
  },
];

const foreignCurrencies = ['USD', 'CAD', 'GBP', 'EUR'];

const products: readonly NewAccountProduct[] = [
  {
    code: 'everyday-deposit',
    name: 'Everyday Deposit',
    note: 'Minimum opening balance: JMD $5000',
    category: 'savings',
    tooltip:
      'This account allows you to save money at your own pace. You can make withdrawals or deposits when you need to while you continue to earn interest.',
    description: 'Start saving today, at a pace that suits your life.',
    minimumOpeningBalance: 5000,
    maxDaysToFundAccount: 3,
    currency: ['JMD'],
    benefits: ['No set monthly savings requirements', 'Minimum opening balance: JMD $5000'],
    sections: sections(),
  },
  {
    code: 'rapid-deposit',
    name: 'Rapid Deposit',
    note: 'Minimum opening balance: JMD $100',
    category: 'savings',
    tooltip: [
      'This account makes it easier',
      'for Jamaicans to start saving.',
      'It is made for you',
      'if you do not yet have',
      'all the documents that are needed',
      'to open an Everyday Deposit account.',
      'You can bring them in later.',
    ].join('\n'),
    description:
      'An easier start to saving for Jamaicans who do not yet have the documents for an Everyday Deposit account.',
    minimumOpeningBalance: 100,
    maxDaysToFundAccount: 3,
    currency: ['JMD'],
    benefits: [
      'Minimum opening balance: $100',
      'Maximum daily deposits - no more than JMD $100,000',
      'Maximum savings balance should not exceed JMD $250,000',
      'Incoming and outgoing wire transfers are not allowed',
    ],
    sections: sections(jamaicanDollars, netWorth),
  },
  {
    code: 'meadow-plan',
    name: 'Meadow Plan',
    note: 'Minimum opening balance: JMD $2000',
    category: 'savings',
    tooltip:
      'This account rewards you for saving a set amount every month. Keep up your monthly deposits and you earn bonus interest, along with banking privileges that grow with your savings.',
    description: 'Save the same amount each month and watch your money and your privileges grow.',
    minimumOpeningBalance: 2000,
    maxDaysToFundAccount: 3,
    currency: ['JMD'],
    benefits: [
      'Bonus interest for every year of unbroken monthly deposits',
      'Preferential rates on ZAV personal loans after six months',
      'One free withdrawal per quarter',
      'Minimum opening balance: JMD $2000',
    ],
    sections: sections(),
  },
  {
    code: 'summit-plan',
    name: 'Summit Plan',
    note: 'Minimum opening balance: JMD $1000',
    category: 'savings',
    tooltip:
      'This account is designed for customers who are 55 years or older. It pays a higher rate of interest, waives everyday fees and is ready to receive your pension.',
    description: 'Higher interest and fewer fees for customers who are 55 years or older.',
    minimumOpeningBalance: 1000,
    maxDaysToFundAccount: 3,
    currency: ['JMD'],
    benefits: [
      'For applicants 55 years and older',
      'A higher interest rate than our regular savings accounts',
      'No monthly service charge',
      'Priority service in every ZAV branch',
      'Minimum opening balance: JMD $1000',
    ],
    sections: sections(),
  },
  {
    code: 'harbor-deposit',
    name: 'Harbor Deposit',
    note: 'Minimum opening balance: $100 in the currency of the account',
    category: 'savings',
    tooltip:
      'This account lets you save in US dollars, Canadian dollars, Pounds sterling or Euros. Your money is there when you travel, shop overseas or receive funds from abroad.',
    description: 'Keep your foreign currency safe and within easy reach.',
    minimumOpeningBalance: 100,
    maxDaysToFundAccount: 3,
    currency: foreignCurrencies,
    benefits: [
      'Available in USD, CAD, GBP and EUR',
      'Receive wire transfers from overseas',
      'Earn interest in the currency that you save in',
      'Minimum opening balance: 100 in the currency that you choose',
    ],
    sections: sections(
      field('currency', 'Currency', {
        helperText: { errorText: 'Invalid currency', helperTextDefault: null },
        optionKey: '',
        options: currencyOptions(foreignCurrencies),
        additionalInformation: 'Choose the currency of your account',
      }),
    ),
  },
  {
    code: 'pacer-standard',
    name: 'Pacer - Standard',
    note: 'Minimum opening balance: JMD $10000',
    category: 'transacting',
    tooltip:
      'This current account is made for people who are always on the move. Receive your salary, pay your bills, write cheques and use your debit card as often as you need to.',
    description: 'A current account that keeps up with your day.',
    minimumOpeningBalance: 10000,
    maxDaysToFundAccount: 3,
    currency: ['JMD'],
    benefits: [
      'No limit on the number of transactions',
      'Personalised cheque book',
      'Visa debit card accepted worldwide',
      'Minimum opening balance: JMD $10000',
    ],
    sections: sections(),
  },
];

/** The products and forms of account opening until the bank sends its own. */
export const newAccountFlowData: NewAccountFlowData = {
  lists: [{ key: 'countries', values: [{ code: 'JM', description: 'JAMAICA' }] }],
  products,
};
