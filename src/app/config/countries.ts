const inPinyin =
  'AL DZ AF AR AE AX AW OM AZ EG ET IE EE AD AO AI AG AT AU MO BB PG BS PK PS BH PA BR BY BM BG GB ' +
  'MP BJ BE PE IS PR PL BA BO BZ BW BQ BT BF BI GQ DK DE TL TG DM DO RU EC FR FO PF GF TF VA PH FJ ' +
  'FI CV FK GM CG CD CO CR GG GD GL GE CU GP GU GY KZ HT KR NL ME HN DJ KG GN GW CA GH GA KH CZ ZW ' +
  'CM QA KY CC KM XK KW HR KE CK CW LV LS LA LB LT LR LY LI RE LU RW RO MG MV MT MW MY ML MK MH MQ ' +
  'YT MU MR US AS VI MN MS BD FM MM MD MA MC MZ MX NA ZA AQ GS SS NI NP NE NG NU NO NF PW PN PT JP ' +
  'SE CH SV RS SL SN CY SC SA BL CX ST SH KN LC MF SX PM VC LK SK SI SZ SD XS SR SB SO TJ TW TH TZ ' +
  'TO TC TN TR TK WF VU GT XW VE BN UG UA UY UZ ES EH GR HK CI SG NC NZ HU SY JM AM YE IQ IR IL IT ' +
  'IN ID XE IM VG IO JO VN ZM TD GI CL CF CN';

/**
 * The countries in the order of their Chinese names, as Chinese phones list them. Besides the standard codes there are
 * England (XE), Kosovo (XK), Scotland (XS) and Wales (XW).
 */
export const countryInPinyin: readonly string[] = inPinyin.split(' ');

/** All countries. Whoever shows them sorts a copy by their names. */
export const countryList: readonly string[] = [...countryInPinyin, 'JE', 'KI', 'KP'];
