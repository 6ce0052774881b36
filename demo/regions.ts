/** A town of the demo world: it stands where the map has it. */
export interface Town {
  /**
   * Has to be spelled as in the list of cities that places.ts reads, since it finds a German
   * town's code by this name; any other spelling leaves that town with a made-up code.
   */
  readonly name: string;
  /**
   * Text, not a number, since Leipzig's 04109 would lose its zero. Codes abroad can be shorter,
   * such as 8001, and places.ts does not take them over: towns abroad have an empty code there.
   */
  readonly postalCode: string;
  /**
   * Two letters; a row that leaves them out means DE.
   */
  readonly country: string;
  /**
   * Degrees, negative in the south: Melbourne has -37.8.
   */
  readonly lat: number;
  /**
   * Degrees, negative west of Greenwich: Madrid has -3.7026.
   */
  readonly lng: number;
  /** Thousands of inhabitants. */
  readonly size: number;
}

/** The land around one edition's map centre. */
export interface Region {
  /** Code of the operator at home here, as it stands in the ids of charging points. */
  readonly operator: string;
  /** The number of its first location. */
  readonly firstNumber: number;
  /**
   * In the order of the table. They need not lie together: the region that starts at 5001 reaches
   * from Madrid to Melbourne.
   */
  readonly towns: readonly Town[];
}

/**
 * Reads one town per line. The outer `trim` removes the line breaks next to the backticks; without
 * it the first and last line would become towns with an empty name and NaN for coordinates and
 * size.
 */
const towns = (table: string): Town[] =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      // Two or more spaces part the columns, so `Landsberg am Lech` stays one name, while a single
      // space between columns would join them and shift the rest. Lines are trimmed first, as
      // their indentation would otherwise count as an empty first column. The Zürich row gives
      // size 60 and CH; the Würzburg row ends after 127 and so becomes DE. `Number` turns a figure
      // that it cannot read into NaN without an error.
      const [name, postalCode, lat, lng, size, country = 'DE'] = line.trim().split(/ {2,}/);
      return { name, postalCode, country, lat: Number(lat), lng: Number(lng), size: Number(size) };
    });

/**
 * Worked out once as the module loads. Three regions share the operator ORV, so the operator does
 * not tell regions apart, but `firstNumber` does. The starts are at least 1000 apart: counting up
 * from 1001, a region has 1000 numbers until the next begins at 2001. places.ts puts the towns of
 * every region into one map from name to postal code, in which a later town would replace an
 * earlier one of the same name, so names should stay unique across regions.
 */
export const regions: readonly Region[] = [
  {
    operator: 'ORV',
    firstNumber: 1001,
    towns: towns(`
      Würzburg           97070  49.7935  9.9365   127
      Veitshöchheim      97209  49.8330  9.8817   10
      Höchberg           97204  49.7840  9.8820   9
      Gerbrunn           97218  49.7756  9.9931   6
      Rimpar             97222  49.8561  9.9575   8
      Ochsenfurt         97199  49.6647  10.0622  11
      Kitzingen          97318  49.7395  10.1596  22
      Volkach            97332  49.8650  10.2269  9
      Karlstadt          97753  49.9603  9.7722   15
      Arnstein           97450  49.9767  9.9714   8
      Marktheidenfeld    97828  49.8450  9.6069   11
      Lohr am Main       97816  49.9892  9.5722   15
      Schweinfurt        97421  50.0492  10.2218  54
    `),
  },
  {
    operator: 'ORV',
    firstNumber: 2001,
    towns: towns(`
      Passau             94032  48.5735  13.4560  53
      Salzweg            94121  48.6167  13.4833  7
      Fürstenzell        94081  48.5217  13.3200  8
      Ortenburg          94496  48.5456  13.2239  7
      Vilshofen          94474  48.6361  13.1922  17
      Tittling           94104  48.7278  13.3806  4
      Hutthurm           94116  48.6728  13.4711  6
      Hauzenberg         94051  48.6508  13.6239  12
      Waldkirchen        94065  48.7306  13.6008  11
      Pocking            94060  48.4017  13.3083  16
      Bad Füssing        94072  48.3517  13.3094  8
    `),
  },
  {
    operator: 'ORV',
    firstNumber: 3001,
    towns: towns(`
      Augsburg           86150  48.3668  10.8986  300
      Königsbrunn        86343  48.2689  10.8908  28
      Bobingen           86399  48.2711  10.8339  18
      Schwabmünchen      86830  48.1789  10.7556  15
      Friedberg          86316  48.3575  10.9789  30
      Mering             86415  48.2644  10.9853  15
      Gersthofen         86368  48.4242  10.8733  23
      Neusäß             86356  48.4000  10.8333  22
      Kaufering          86916  48.0869  10.8797  10
      Landsberg am Lech  86899  48.0478  10.8828  29
      Buchloe            86807  48.0342  10.7247  13
      Aichach            86551  48.4575  11.1339  22
    `),
  },
  {
    operator: 'VEL',
    firstNumber: 4001,
    towns: towns(`
      Köln               50667  50.9384  6.9570   1080
      Leverkusen         51373  51.0330  6.9843   164
      Bergisch Gladbach  51465  50.9917  7.1361   112
      Hürth              50354  50.8775  6.8761   60
      Frechen            50226  50.9097  6.8107   52
      Pulheim            50259  50.9993  6.8057   55
      Dormagen           41539  51.0964  6.8395   64
      Brühl              50321  50.8292  6.9050   44
      Wesseling          50389  50.8256  6.9744   37
      Troisdorf          53840  50.8161  7.1556   75
      Bonn               53111  50.7374  7.0982   332
      Bergheim           50126  50.9557  6.6402   61
      Langenfeld         40764  51.1084  6.9483   59
      Neuss              41460  51.1983  6.6911   153
    `),
  },
  // Where editions abroad open their maps.
  {
    operator: 'VEL',
    firstNumber: 5001,
    towns: towns(`
      Zürich             8001   47.3744  8.5411   60  CH
      Bern               3011   46.9481  7.4474   60  CH
      Luzern             6003   47.0502  8.3093   60  CH
      Wien               1010   48.2085  16.3721  60  AT
      Linz               4020   48.3064  14.2861  60  AT
      Luxemburg          1009   49.6117  6.1300   60  LU
      Venlo              5911   51.3704  6.1724   60  NL
      Kopenhagen         1050   55.6759  12.5655  60  DK
      Warschau           00001  52.2298  21.0118  60  PL
      Budapest           1051   47.4984  19.0404  60  HU
      Bozen              39100  46.4907  11.3398  60  IT
      Straßburg          67000  48.5839  7.7455   60  FR
      Ajaccio            20000  41.9400  8.7300   20  FR
      Madrid             28012  40.4165  -3.7026  60  ES
      Melbourne          3000   -37.800  144.970  60  AU
    `),
  },
  {
    operator: 'QUI',
    firstNumber: 10_001,
    towns: towns(`
      Leipzig            04109  51.3397  12.3731  620
      Markkleeberg       04416  51.2755  12.3690  25
      Schkeuditz         04435  51.3970  12.2220  18
      Taucha             04425  51.3800  12.4936  16
      Markranstädt       04420  51.3017  12.2211  16
      Zwenkau            04442  51.2167  12.3333  9
      Delitzsch          04509  51.5250  12.3425  25
      Eilenburg          04838  51.4600  12.6333  16
      Wurzen             04808  51.3700  12.7400  16
      Naunhof            04683  51.2778  12.5883  9
      Brandis            04821  51.3350  12.6080  10
      Grimma             04668  51.2333  12.7250  28
      Borna              04552  51.1167  12.5000  19
      Altenburg          04600  50.9851  12.4336  31
      Bitterfeld-Wolfen  06749  51.6230  12.3280  38
      Merseburg          06217  51.3544  11.9928  34
      Halle (Saale)      06108  51.4825  11.9705  240
    `),
  },
];

/** Streets that every town has. */
export const streets = [
  'Ahornweg',
  'Alte Poststraße',
  'Am Alten Güterbahnhof',
  'Am Stadtgraben',
  'Amselweg',
  'Bahnhofstraße',
  'Bergstraße',
  'Birkenallee',
  'Brückenstraße',
  'Burggasse',
  'Dorfstraße',
  'Eichendorffstraße',
  'Feldstraße',
  'Friedrich-Ebert-Straße',
  'Gartenstraße',
  'Gerberstraße',
  'Goethestraße',
  'Hauptstraße',
  'Industriestraße',
  'Jahnstraße',
  'Kirchplatz',
  'Lessingstraße',
  'Lindenstraße',
  'Marktplatz',
  'Mühlenweg',
  'Mozartstraße',
  'Neuer Weg',
  'Parkstraße',
  'Rathausplatz',
  'Ringstraße',
  'Rosenstraße',
  'Schillerstraße',
  'Schlossallee',
  'Schulstraße',
  'Südring',
  'Talstraße',
  'Uferpromenade',
  'Waldstraße',
  'Wiesengrund',
  'Ziegeleistraße',
] as const;
