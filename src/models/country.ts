/** A country as the server knows it; `name` is German, the codes of ISO 3166-1 are in small letters. */
export interface Country {
  /**
   * Digits kept as text, as the regular expression cuts them out of the table: '48', not 48.
   * Sorting therefore converts it with `+`, and `findCountry` turns its argument into text before
   * comparing.
   */
  readonly id: string;
  readonly data: {
    /**
     * Everything between the calling code and the next semicolon. It may hold spaces, commas and
     * full stops, as in 'St. Helena, Ascension und Tristan da Cunha', but a semicolon would cut it
     * short.
     */
    readonly name: string;
    /**
     * The key of `continents` under which the row stands. `rankOf` looks for 'europe', so renaming
     * that key would mix its countries with the rest of the world. Cyprus stands under `asia` and
     * therefore closes the list with id 250.
     */
    readonly continent: string;
    /**
     * Must be in small letters in the table: `findCountryByCode` lowers only the code that it is
     * given, so a row with a capital would never be found.
     */
    readonly alpha2: string;
    /**
     * Null where the table has a hyphen, as for Kosovo. The hyphen keeps the columns in place:
     * without it, the row would match one column off and swallow Croatia's row as its name.
     */
    readonly alpha3: string | null;
    /**
     * Includes the plus sign and does not identify a country: '+44' belongs to the United Kingdom,
     * Guernsey, Jersey and the Isle of Man alike.
     */
    readonly phonePrefix: string;
  };
  /**
   * Empty for each country in the list, and the type `never` admits no element.
   */
  readonly additionalData: readonly never[];
}

/** The server's id, both codes, the calling code and the name. */
const continents = {
  europe: `
    48 de deu +49 Deutschland; 3 ax ala +358 Ålandinseln; 4 al alb +355 Albanien; 7 ad and +376 Andorra;
    23 be bel +32 Belgien; 30 ba bih +387 Bosnien Herzegovina; 37 bg bgr +359 Bulgarien;
    46 dk dnk +45 Dänemark; 56 ee est +372 Estland; 58 fo fro +298 Färöer; 60 fi fin +358 Finnland;
    61 fr fra +33 Frankreich; 69 gi gib +350 Gibraltar; 71 gr grc +30 Griechenland; 76 gg ggy +44 Guernsey;
    88 ie irl +353 Irland; 89 is isl +354 Island; 90 im imn +44 Isle of Man; 92 it ita +39 Italien;
    96 je jey +44 Jersey; 112 ko - +383 Kosovo; 113 hr hrv +385 Kroatien; 118 lv lva +371 Lettland;
    122 li lie +423 Liechtenstein; 123 lt ltu +370 Litauen; 124 lu lux +352 Luxemburg; 131 mt mlt +356 Malta;
    138 mk mkd +389 Mazedonien; 141 md mda +373 Moldawien; 142 mc mco +377 Monaco; 144 me mne +382 Montenegro;
    154 nl nld +31 Niederlande; 161 no nor +47 Norwegen; 163 at aut +43 Österreich; 174 pl pol +48 Polen;
    175 pt prt +351 Portugal; 179 ro rou +40 Rumänien; 186 sm smr +378 San Marino; 189 se swe +46 Schweden;
    190 ch che +41 Schweiz; 192 rs srb +381 Serbien; 198 sk svk +421 Slowakei; 199 si svn +386 Slowenien;
    201 es esp +34 Spanien; 214 sj sjm +47 Svalbard und Jan Mayen; 226 cz cze +420 Tschechien;
    233 ua ukr +380 Ukraine; 234 hu hun +36 Ungarn; 239 va vat +39 Vatikanstadt;
    243 gb gbr +44 Vereinigtes Königreich; 247 by blr +375 Weißrussland;`,
  asia: `
    1 af afg +93 Afghanistan; 14 am arm +374 Armenien; 16 az aze +994 Aserbaidschan; 20 bh bhr +973 Bahrain;
    21 bd bgd +880 Bangladesch; 27 bt btn +975 Bhutan;
    35 io iot +246 Britisches Territorium des Indischen Ozeans; 36 bn brn +673 Brunei; 42 cn chn +86 China;
    67 ge geo +995 Georgien; 83 hk hkg +852 Hongkong; 84 in ind +91 Indien; 85 id idn +62 Indonesien;
    86 iq irq +964 Irak; 87 ir irn +98 Iran; 91 il isr +972 Israel; 94 jp jpn +81 Japan; 95 ye yem +967 Jemen;
    97 jo jor +962 Jordanien; 99 kh khm +855 Kambodscha; 103 kz kaz +7 Kasachstan; 104 qa qat +974 Katar;
    106 kg kgz +996 Kirgisistan; 108 cc cck +61 Kokosinseln; 115 kw kwt +965 Kuwait; 116 la lao +856 Laos;
    119 lb lbn +961 Libanon; 125 mo mac +853 Macau; 128 my mys +60 Malaysia; 129 mv mdv +960 Malediven;
    143 mn mng +976 Mongolei; 147 mm mmr +95 Myanmar; 150 np npl +977 Nepal; 158 kp prk +850 Nordkorea;
    162 om omn +968 Oman; 165 pk pak +92 Pakistan; 166 ps pse +970 Palästinensische Autonomiegebiete;
    172 ph phl +63 Philippinen; 180 ru rus +7 Russland; 188 sa sau +966 Saudi-Arabien;
    196 sg sgp +65 Singapur; 202 lk lka +94 Sri Lanka; 211 kr kor +82 Südkorea; 216 sy syr +963 Syrien;
    217 tj tjk +992 Tadschikistan; 218 tw twn +886 Taiwan; 220 th tha +66 Thailand; 228 tr tur +90 Türkei;
    229 tm tkm +993 Turkmenistan; 237 uz uzb +998 Usbekistan; 241 ae are +971 Vereinigte Arabische Emirate;
    244 vn vnm +84 Vietnam; 246 cx cxr +61 Weihnachtsinsel; 250 cy cyp +357 Zypern;`,
  africa: `
    2 eg egy +20 Ägypten; 5 dz dza +213 Algerien; 8 ao ago +244 Angola; 12 gq gnq +240 Äquatorialguinea;
    17 et eth +251 Äthiopien; 25 bj ben +229 Benin; 31 bw bwa +267 Botswana; 38 bf bfa +226 Burkina Faso;
    39 bi bdi +257 Burundi; 47 cd cod +243 Demokratische Republik Kongo; 51 dj dji +253 Dschibuti;
    54 ci civ +225 Elfenbeinküste; 55 er eri +291 Eritrea; 65 ga gab +241 Gabun; 66 gm gmb +220 Gambia;
    68 gh gha +233 Ghana; 77 gn gin +224 Guinea; 78 gw gnb +245 Guinea-Bissau; 100 cm cmr +237 Kamerun;
    102 cv cpv +238 Kap Verde; 105 ke ken +254 Kenia; 110 km com +269 Komoren; 111 cg cog +242 Kongo;
    117 ls lso +266 Lesotho; 120 lr lbr +231 Liberia; 121 ly lby +218 Libyen; 126 mg mdg +261 Madagaskar;
    127 mw mwi +265 Malawi; 130 ml mli +223 Mali; 132 ma mar +212 Marokko; 135 mr mrt +222 Mauretanien;
    136 mu mus +230 Mauritius; 137 yt myt +262 Mayotte; 146 mz moz +258 Mosambik; 148 na nam +264 Namibia;
    155 ne ner +227 Niger; 156 ng nga +234 Nigeria; 177 re reu +262 Réunion; 178 rw rwa +250 Ruanda;
    184 zm zmb +260 Sambia; 187 st stp +239 São Tomé und Príncipe; 191 sn sen +221 Senegal;
    193 sc syc +248 Seychellen; 194 sl sle +232 Sierra Leone; 195 zw zwe +263 Simbabwe;
    200 so som +252 Somalia; 203 sh shn +290 St. Helena, Ascension und Tristan da Cunha;
    208 za zaf +27 Südafrika; 209 sd sdn +249 Sudan; 212 ss ssd +211 Südsudan; 215 sz swz +268 Swasiland;
    219 tz tza +255 Tansania; 221 tg tgo +228 Togo; 225 td tcd +235 Tschad; 227 tn tun +216 Tunesien;
    232 ug uga +256 Uganda; 248 eh esh +212 Westsahara; 249 cf caf +236 Zentralafrikanische Republik;`,
  oceania: `
    6 as asm +1 Amerikanischen Samoa-Inseln; 18 au aus +61 Australien; 43 ck cok +682 Cookinseln;
    59 fj fji +679 Fidschi; 63 pf pyf +689 Französisch-Polynesien; 74 gu gum +1 Guam;
    107 ki kir +686 Kiribati; 133 mh mhl +692 Marshallinseln; 140 fm fsm +691 Mikronesien;
    149 nr nru +674 Nauru; 151 nc ncl +687 Neukaledonien; 152 nz nzl +64 Neuseeland; 157 nu niu +683 Niue;
    159 mp mnp +1 Nördliche Marianen; 160 nf nfk +672 Norfolkinsel; 164 tl tls +670 Osttimor;
    167 pw plw +680 Palau; 169 pg png +675 Papua-Neuguinea; 173 pn pcn +64 Pitcairninseln;
    183 sb slb +677 Salomonen; 185 ws wsm +685 Samoa; 222 tk tkl +690 Tokelau; 223 to ton +676 Tonga;
    231 tv tuv +688 Tuvalu; 235 um umi +1 United States Minor Outlying Islands; 238 vu vut +678 Vanuatu;
    245 wf wlf +681 Wallis und Futuna;`,
  northAmerica: `
    9 ai aia +1 Anguilla; 11 ag atg +1 Antigua und Barbuda; 15 aw abw +297 Aruba; 19 bs bhs +1 Bahamas;
    22 bb brb +1 Barbados; 24 bz blz +501 Belize; 26 bm bmu +1 Bermuda; 29 bq bes +599 Bonaire;
    34 vg vgb +1 Britische Jungferninseln; 40 ky cym +1 Cayman Inseln; 44 cr cri +506 Costa Rica;
    45 cw cuw +599 Curaçao; 49 dm dma +1 Dominica; 50 do dom +1 Dominikanische Republik;
    53 sv slv +503 El Salvador; 70 gd grd +1 Grenada; 72 gl grl +299 Grönland; 73 gp glp +590 Guadeloupe;
    75 gt gtm +502 Guatemala; 80 ht hti +509 Haiti; 82 hn hnd +504 Honduras; 93 jm jam +1 Jamaika;
    98 vi vir +1 Jungferninseln; 101 ca can +1 Kanada; 114 cu cub +53 Kuba; 134 mq mtq +596 Martinique;
    139 mx mex +52 Mexiko; 145 ms msr +1 Montserrat; 153 ni nic +505 Nicaragua; 168 pa pan +507 Panama;
    176 pr pri +1 Puerto Rico; 181 bl blm +590 Saint-Barthélemy; 182 pm spm +508 Saint-Pierre und Miquelon;
    197 sx sxm +1 Sint Maarten; 204 kn kna +1 St. Kitts und Nevis; 205 lc lca +1 St. Lucia;
    206 mf maf +590 St. Martin; 207 vc vct +1 St. Vincent und die Grenadinen;
    224 tt tto +1 Trinidad und Tobago; 230 tc tca +1 Turks- und Caicosinseln;
    242 us usa +1 Vereinigte Staaten von Amerika;`,
  antarctica: `
    10 aq ata +672 Antarktis; 32 bv bvt +47 Bouvetinsel;
    64 tf atf +262 Französische Süd- und Antarktisgebiete; 81 hm hmd +61 Heard und McDonaldinseln;
    210 gs sgs +500 Südgeorgien und die Südlichen Sandwichinseln;`,
  southAmerica: `
    13 ar arg +54 Argentinien; 28 bo bol +591 Bolivien; 33 br bra +55 Brasilien; 41 cl chl +56 Chile;
    52 ec ecu +593 Ecuador; 57 fk flk +500 Falklandinseln; 62 gf guf +594 Französisch-Guayana;
    79 gy guy +592 Guyana; 109 co col +57 Kolumbien; 170 py pry +595 Paraguay; 171 pe per +51 Peru;
    213 sr sur +597 Suriname; 236 uy ury +598 Uruguay; 240 ve ven +58 Venezuela;`,
};

/**
 * Must equal the id in Germany's row. `defaultCountry` relies on it too, as it falls back to the
 * first entry of the list. With a number that matches no row, Germany would rank as one more
 * European country, and the Åland Islands, id 3, would become both the first entry and the
 * fallback.
 */
const germanyId = 48;

/** Germany comes first, then the rest of Europe, then the world. */
export const rankOf = ({ id, data }: Country) =>
  +id === germanyId ? 0 : data.continent === 'europe' ? 1 : 2;

/**
 * Built once, when the module loads, so `continents`, `germanyId` and `rankOf` have to stand above
 * it. Each match is one row: '163 at aut +43 Österreich;' gives id '163', the codes 'at' and
 * 'aut', the prefix '+43' and the name. A row must stay on one line, since the dot matches no line
 * break, and needs its semicolon, even the last one. Text that does not fit is passed over without
 * an error. Equal ranks give 0, which hands the decision to the ids, compared as numbers so that 3
 * comes before 14.
 */
export const CountryList: readonly Country[] = Object.entries(continents)
  .flatMap(([continent, rows]) =>
    [...rows.matchAll(/(\d+) (\w+) (\S+) (\S+) (.+?);/g)].map(
      ([, id, alpha2, alpha3, phonePrefix, name]) => ({
        id,
        data: { name, continent, alpha2, alpha3: alpha3 === '-' ? null : alpha3, phonePrefix },
        additionalData: [],
      }),
    ),
  )
  .sort((a, b) => rankOf(a) - rankOf(b) || +a.id - +b.id);

/**
 * Takes 48 and '48' alike, but the text must match exactly, so '048' finds nothing. Null and
 * undefined become the words 'null' and 'undefined', which no id equals, and the result is
 * undefined as for an unknown id. `defaultCountry` builds on that and replaces it with the first
 * entry.
 */
export const findCountry = (id: string | number | null | undefined) =>
  CountryList.find((country) => country.id === String(id));

/** By its two letters, capital or small. */
export const findCountryByCode = (code: string | null | undefined) =>
  CountryList.find(({ data }) => data.alpha2 === code?.toLowerCase());

/** The country that an edition's forms begin with. */
export const defaultCountry = (id: number | null): Country => findCountry(id) ?? CountryList[0];
