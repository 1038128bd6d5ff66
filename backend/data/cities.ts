export interface CitySeed {
  name: string;
  region: string;
  latitude: number;
  longitude: number;
}

// The state capitals and every city of a hundred thousand people, the largest first.
const rows = `
New York|NY|40.71|-74.01
Los Angeles|CA|34.05|-118.24
Chicago|IL|41.85|-87.65
Brooklyn|NY|40.65|-73.95
Houston|TX|29.76|-95.36
Queens|NY|40.68|-73.84
Philadelphia|PA|39.95|-75.16
Phoenix|AZ|33.45|-112.07
Manhattan|NY|40.78|-73.97
San Antonio|TX|29.42|-98.49
San Diego|CA|32.72|-117.16
The Bronx|NY|40.85|-73.87
Dallas|TX|32.78|-96.81
San Jose|CA|37.34|-121.89
Austin|TX|30.27|-97.74
Jacksonville|FL|30.33|-81.66
San Francisco|CA|37.77|-122.42
Columbus|OH|39.96|-83.00
Fort Worth|TX|32.73|-97.32
Indianapolis|IN|39.77|-86.16
Charlotte|NC|35.23|-80.84
Seattle|WA|47.61|-122.33
Denver|CO|39.74|-104.98
El Paso|TX|31.76|-106.49
Detroit|MI|42.33|-83.05
Boston|MA|42.36|-71.06
Memphis|TN|35.15|-90.05
Portland|OR|45.52|-122.68
Oklahoma City|OK|35.47|-97.52
Las Vegas|NV|36.17|-115.14
Baltimore|MD|39.29|-76.61
Washington|DC|38.90|-77.04
Milwaukee|WI|43.04|-87.91
Albuquerque|NM|35.08|-106.65
Tucson|AZ|32.22|-110.93
Nashville|TN|36.17|-86.78
Fresno|CA|36.75|-119.77
Sacramento|CA|38.58|-121.49
Kansas City|MO|39.10|-94.58
Long Beach|CA|33.77|-118.19
Mesa|AZ|33.42|-111.82
Staten Island|NY|40.56|-74.14
Atlanta|GA|33.75|-84.39
Colorado Springs|CO|38.83|-104.82
Virginia Beach|VA|36.85|-75.98
Raleigh|NC|35.77|-78.64
Omaha|NE|41.26|-95.94
Miami|FL|25.77|-80.19
Oakland|CA|37.80|-122.27
Minneapolis|MN|44.98|-93.26
Tulsa|OK|36.15|-95.99
Wichita|KS|37.69|-97.34
New Orleans|LA|29.95|-90.08
Arlington|TX|32.74|-97.11
Cleveland|OH|41.50|-81.70
Bakersfield|CA|35.37|-119.02
Honolulu|HI|21.31|-157.86
Tampa|FL|27.95|-82.46
Aurora|CO|39.73|-104.83
Anaheim|CA|33.84|-117.91
Santa Ana|CA|33.75|-117.87
Corpus Christi|TX|27.80|-97.40
Riverside|CA|33.95|-117.40
St. Louis|MO|38.63|-90.20
Lexington-Fayette|KY|38.05|-84.46
Stockton|CA|37.96|-121.29
Pittsburgh|PA|40.44|-80.00
Anchorage|AK|61.22|-149.90
Cincinnati|OH|39.13|-84.51
Ironville|KY|38.46|-82.69
Meads|KY|38.41|-82.71
Henderson|NV|36.04|-114.98
Greensboro|NC|36.07|-79.79
Saint Paul|MN|44.94|-93.09
Plano|TX|33.02|-96.70
Newark|NJ|40.74|-74.17
Toledo|OH|41.66|-83.56
Lincoln|NE|40.80|-96.67
Orlando|FL|28.54|-81.38
Chula Vista|CA|32.64|-117.08
Jersey City|NJ|40.73|-74.08
Chandler|AZ|33.31|-111.84
Fort Wayne|IN|41.13|-85.13
Buffalo|NY|42.89|-78.88
Durham|NC|35.99|-78.90
St. Petersburg|FL|27.77|-82.68
Irvine|CA|33.67|-117.82
Laredo|TX|27.51|-99.51
Lubbock|TX|33.58|-101.86
Madison|WI|43.07|-89.40
Gilbert|AZ|33.35|-111.79
Norfolk|VA|36.85|-76.29
Louisville|KY|38.25|-85.76
Reno|NV|39.53|-119.81
Winston-Salem|NC|36.10|-80.24
Glendale|AZ|33.54|-112.19
Hialeah|FL|25.86|-80.28
Garland|TX|32.91|-96.64
Scottsdale|AZ|33.51|-111.90
Irving|TX|32.81|-96.95
Chesapeake|VA|36.82|-76.27
North Las Vegas|NV|36.20|-115.12
Fremont|CA|37.55|-121.99
Baton Rouge|LA|30.44|-91.19
Lexington|KY|37.99|-84.48
Paradise|NV|36.10|-115.15
Richmond|VA|37.55|-77.46
Jamaica|NY|40.69|-73.81
San Bernardino|CA|34.11|-117.29
Spokane|WA|47.66|-117.43
Birmingham|AL|33.52|-86.80
Modesto|CA|37.64|-121.00
Des Moines|IA|41.60|-93.61
Rochester|NY|43.15|-77.62
Maryvale|AZ|33.50|-112.18
Tacoma|WA|47.25|-122.44
Arlington|VA|38.88|-77.10
Fontana|CA|34.09|-117.44
Oxnard|CA|34.20|-119.18
Moreno Valley|CA|33.94|-117.23
Fayetteville|NC|35.05|-78.88
Huntington Beach|CA|33.66|-118.00
Yonkers|NY|40.93|-73.90
Glendale|CA|34.14|-118.26
Aurora|IL|41.76|-88.32
Montgomery|AL|32.37|-86.30
Columbus|GA|32.46|-84.99
Amarillo|TX|35.22|-101.83
Little Rock|AR|34.75|-92.29
Akron|OH|41.08|-81.52
Shreveport|LA|32.53|-93.75
Grand Rapids|MI|42.96|-85.67
Mobile|AL|30.69|-88.04
Salt Lake City|UT|40.76|-111.89
Huntsville|AL|34.73|-86.59
Tallahassee|FL|30.44|-84.28
Sunrise Manor|NV|36.21|-115.07
Grand Prairie|TX|32.75|-97.00
Overland Park|KS|38.98|-94.67
Knoxville|TN|35.96|-83.92
Worcester|MA|42.26|-71.80
Brownsville|TX|25.90|-97.50
Newport News|VA|37.08|-76.47
Santa Clarita|CA|34.39|-118.54
Providence|RI|41.82|-71.41
Fort Lauderdale|FL|26.12|-80.14
East Flatbush|NY|40.65|-73.93
Spring Valley|NV|36.11|-115.25
Chattanooga|TN|35.05|-85.31
Tempe|AZ|33.41|-111.91
Oceanside|CA|33.20|-117.38
Garden Grove|CA|33.77|-117.94
Rancho Cucamonga|CA|34.11|-117.59
Cape Coral|FL|26.56|-81.95
Santa Rosa|CA|38.44|-122.71
Vancouver|WA|45.64|-122.66
Sioux Falls|SD|43.55|-96.70
Peoria|AZ|33.58|-112.24
Ontario|CA|34.06|-117.65
Jackson|MS|32.30|-90.18
Elk Grove|CA|38.41|-121.37
Springfield|MO|37.22|-93.30
Pembroke Pines|FL|26.00|-80.22
Deer Valley|AZ|33.68|-112.13
Port Saint Lucie|FL|27.29|-80.35
Salem|OR|44.94|-123.04
Corona|CA|33.88|-117.57
Eugene|OR|44.05|-123.09
McKinney|TX|33.20|-96.62
Fort Collins|CO|40.59|-105.08
Lancaster|CA|34.70|-118.14
Cary|NC|35.79|-78.78
Tempe Junction|AZ|33.41|-111.94
Palmdale|CA|34.58|-118.12
Hayward|CA|37.67|-122.08
Salinas|CA|36.68|-121.66
Frisco|TX|33.15|-96.82
Springfield|MA|42.10|-72.59
East Chattanooga|TN|35.07|-85.25
Pasadena|TX|29.69|-95.21
Alexandria|VA|38.80|-77.05
Pomona|CA|34.06|-117.75
Washington Heights|NY|40.85|-73.94
Lakewood|CO|39.70|-105.08
Sunnyvale|CA|37.37|-122.04
Escondido|CA|33.12|-117.09
Kansas City|KS|39.11|-94.63
Astoria|NY|40.77|-73.93
Hollywood|FL|26.01|-80.15
Borough Park|NY|40.63|-74.00
Clarksville|TN|36.53|-87.36
Torrance|CA|33.84|-118.34
Valencia|CA|34.44|-118.61
Rockford|IL|42.27|-89.09
East Hampton|VA|37.04|-76.33
Joliet|IL|41.53|-88.08
Paterson|NJ|40.92|-74.17
Bridgeport|CT|41.18|-73.19
Naperville|IL|41.79|-88.15
Boise|ID|43.61|-116.20
Savannah|GA|32.08|-81.10
Mesquite|TX|32.77|-96.60
Syracuse|NY|43.05|-76.15
Metairie Terrace|LA|29.98|-90.16
Pasadena|CA|34.15|-118.14
Orange|CA|33.79|-117.85
Fullerton|CA|33.87|-117.93
Killeen|TX|31.12|-97.73
Dayton|OH|39.76|-84.19
McAllen|TX|26.20|-98.23
Bellevue|WA|47.61|-122.20
Metairie|LA|29.98|-90.15
Miramar|FL|25.99|-80.23
Hampton|VA|37.03|-76.35
West Valley City|UT|40.69|-112.00
Olathe|KS|38.88|-94.82
Warren|MI|42.49|-83.01
Columbia|SC|34.00|-81.03
Thornton|CO|39.87|-104.97
Carrollton|TX|32.95|-96.89
Midland|TX|32.00|-102.08
Charleston|SC|32.78|-79.93
Waco|TX|31.55|-97.15
Sterling Heights|MI|42.58|-83.03
Denton|TX|33.21|-97.13
Cedar Rapids|IA|42.01|-91.64
New Haven|CT|41.31|-72.93
Roseville|CA|38.75|-121.29
Gainesville|FL|29.65|-82.32
Visalia|CA|36.33|-119.29
Coral Springs|FL|26.27|-80.27
Thousand Oaks|CA|34.17|-118.84
Elizabeth|NJ|40.66|-74.21
Stamford|CT|41.05|-73.54
Concord|CA|37.98|-122.03
Surprise|AZ|33.63|-112.33
Alhambra|AZ|33.50|-112.13
Lafayette|LA|30.22|-92.02
Topeka|KS|39.05|-95.68
Kent|WA|47.38|-122.23
Simi Valley|CA|34.27|-118.78
East Los Angeles|CA|34.02|-118.17
Santa Clara|CA|37.35|-121.96
Murfreesboro|TN|35.85|-86.39
Hartford|CT|41.76|-72.69
Sheepshead Bay|NY|40.59|-73.94
Amherst|NY|42.98|-78.80
Victorville|CA|34.54|-117.29
Abilene|TX|32.45|-99.73
Vallejo|CA|38.10|-122.26
North Stamford|CT|41.14|-73.54
Berkeley|CA|37.87|-122.27
Norman|OK|35.22|-97.44
Allentown|PA|40.61|-75.49
Evansville|IN|37.97|-87.56
Columbia|MO|38.95|-92.33
Odessa|TX|31.85|-102.37
Fargo|ND|46.88|-96.79
Beaumont|TX|30.09|-94.10
Independence|MO|39.09|-94.42
Ann Arbor|MI|42.28|-83.74
El Monte|CA|34.07|-118.03
Athens|GA|33.96|-83.38
Springfield|IL|39.80|-89.64
Round Rock|TX|30.51|-97.68
Wilmington|NC|34.23|-77.94
East Harlem|NY|40.79|-73.94
Arvada|CO|39.80|-105.09
Provo|UT|40.23|-111.66
Peoria|IL|40.69|-89.59
Lansing|MI|42.73|-84.56
Downey|CA|33.94|-118.13
Carlsbad|CA|33.16|-117.35
Elmhurst|NY|40.74|-73.88
Costa Mesa|CA|33.64|-117.92
Miami Gardens|FL|25.94|-80.25
Westminster|CO|39.84|-105.04
North Peoria|IL|40.72|-89.58
Clearwater|FL|27.97|-82.80
Fairfield|CA|38.25|-122.04
Bushwick|NY|40.69|-73.92
Gravesend|NY|40.60|-73.97
Rochester|MN|44.02|-92.47
Elgin|IL|42.04|-88.28
Temecula|CA|33.49|-117.15
West Jordan|UT|40.61|-111.94
Inglewood|CA|33.96|-118.35
Richardson|TX|32.95|-96.73
Lowell|MA|42.63|-71.32
East Independence|MO|39.10|-94.36
Gresham|OR|45.50|-122.43
Antioch|CA|38.00|-121.81
Cambridge|MA|42.38|-71.11
High Point|NC|35.96|-80.01
Billings|MT|45.78|-108.50
Manchester|NH|43.00|-71.45
Murrieta|CA|33.55|-117.21
Centennial|CO|39.58|-104.88
Richmond|CA|37.94|-122.35
Corona|NY|40.75|-73.86
Pueblo|CO|38.25|-104.61
Pearland|TX|29.56|-95.29
Waterbury|CT|41.56|-73.05
West Covina|CA|34.07|-117.94
Enterprise|NV|36.03|-115.24
North Charleston|SC|32.85|-79.97
Everett|WA|47.98|-122.20
College Station|TX|30.63|-96.33
Palm Bay|FL|28.03|-80.59
Pompano Beach|FL|26.24|-80.12
Boulder|CO|40.01|-105.27
Norwalk|CA|33.90|-118.08
West Palm Beach|FL|26.72|-80.05
Broken Arrow|OK|36.05|-95.79
Daly City|CA|37.71|-122.46
Sandy Springs|GA|33.92|-84.38
Burbank|CA|34.18|-118.31
Green Bay|WI|44.52|-88.02
Santa Maria|CA|34.95|-120.44
Wichita Falls|TX|33.91|-98.49
Lakeland|FL|28.04|-81.95
Clovis|CA|36.83|-119.70
Lewisville|TX|33.05|-96.99
Tyler|TX|32.35|-95.30
El Cajon|CA|32.79|-116.96
San Mateo|CA|37.56|-122.33
Brandon|FL|27.94|-82.29
Rialto|CA|34.11|-117.37
Davenport|IA|41.52|-90.58
Edison|NJ|40.52|-74.41
Hillsboro|OR|45.52|-122.99
Las Cruces|NM|32.31|-106.78
South Bend|IN|41.68|-86.25
Vista|CA|33.20|-117.24
Greeley|CO|40.42|-104.71
Davie|FL|26.06|-80.23
San Angelo|TX|31.46|-100.44
Renton|WA|47.48|-122.22
Albany|NY|42.65|-73.76
Trenton|NJ|40.22|-74.74
Santa Fe|NM|35.69|-105.94
Bismarck|ND|46.81|-100.78
Cheyenne|WY|41.14|-104.82
Carson City|NV|39.16|-119.77
Olympia|WA|47.04|-122.90
Charleston|WV|38.35|-81.63
Harrisburg|PA|40.27|-76.88
Jefferson City|MO|38.58|-92.17
Concord|NH|43.21|-71.54
Annapolis|MD|38.98|-76.49
Dover|DE|39.16|-75.52
Juneau|AK|58.30|-134.42
Helena|MT|46.59|-112.04
Frankfort|KY|38.20|-84.87
Augusta|ME|44.31|-69.78
Pierre|SD|44.37|-100.35
Montpelier|VT|44.26|-72.58`;

export const cities: CitySeed[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [name, region, latitude, longitude] = row.split('|') as [string, string, string, string];
    return { name, region, latitude: Number(latitude), longitude: Number(longitude) };
  });
