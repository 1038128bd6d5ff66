// Number, then the towns along the way.
const rows = `
5|Blaine WA,Bellingham WA,Everett WA,Seattle WA,Tacoma WA,Olympia WA,Centralia WA,Vancouver WA,Portland OR,Salem OR,Eugene OR,Roseburg OR,Medford OR,Yreka CA,Redding CA,Red Bluff CA,Sacramento CA,Stockton CA,Los Banos CA,Los Angeles CA,Irvine CA,San Diego CA
8|San Diego CA,El Centro CA,Yuma AZ,Gila Bend AZ,Casa Grande AZ
10|Santa Monica CA,Los Angeles CA,San Bernardino CA,Palm Springs CA,Blythe CA,Phoenix AZ,Casa Grande AZ,Tucson AZ,Lordsburg NM,Las Cruces NM,El Paso TX,Van Horn TX,Fort Stockton TX,Kerrville TX,San Antonio TX,Houston TX,Beaumont TX,Lake Charles LA,Lafayette LA,Baton Rouge LA,New Orleans LA,Gulfport MS,Mobile AL,Pensacola FL,Tallahassee FL,Lake City FL,Jacksonville FL
15|San Diego CA,Temecula CA,San Bernardino CA,Barstow CA,Las Vegas NV,Mesquite NV,Saint George UT,Cedar City UT,Beaver UT,Provo UT,Salt Lake City UT,Ogden UT,Pocatello ID,Idaho Falls ID,Dillon MT,Butte MT,Helena MT,Great Falls MT,Shelby MT
17|Phoenix AZ,Camp Verde AZ,Flagstaff AZ
20|Van Horn TX,Odessa TX,Abilene TX,Fort Worth TX,Dallas TX,Tyler TX,Shreveport LA,Monroe LA,Jackson MS,Meridian MS,Birmingham AL,Atlanta GA,Augusta GA,Columbia SC,Florence SC
25|Las Cruces NM,Truth or Consequences NM,Socorro NM,Albuquerque NM,Santa Fe NM,Las Vegas NM,Raton NM,Trinidad CO,Pueblo CO,Colorado Springs CO,Denver CO,Fort Collins CO,Cheyenne WY,Casper WY,Buffalo WY
29|Kansas City MO,Saint Joseph MO,Council Bluffs IA,Sioux City IA,Sioux Falls SD,Brookings SD,Fargo ND,Grand Forks ND
35|Laredo TX,San Antonio TX,Austin TX,Waco TX,Fort Worth TX,Oklahoma City OK,Wichita KS,Emporia KS,Kansas City MO,Des Moines IA,Albert Lea MN,Minneapolis MN,Duluth MN
40|Barstow CA,Needles CA,Kingman AZ,Flagstaff AZ,Holbrook AZ,Gallup NM,Albuquerque NM,Tucumcari NM,Amarillo TX,Elk City OK,Oklahoma City OK,Fort Smith AR,Little Rock AR,Memphis TN,Jackson TN,Nashville TN,Cookeville TN,Knoxville TN,Asheville NC,Hickory NC,Winston-Salem NC,Greensboro NC,Durham NC,Raleigh NC,Wilmington NC
44|Wichita Falls TX,Oklahoma City OK,Tulsa OK,Joplin MO,Springfield MO,Rolla MO,Saint Louis MO
55|New Orleans LA,Hammond LA,Jackson MS,Grenada MS,Memphis TN,Blytheville AR,Cape Girardeau MO,Saint Louis MO,Springfield IL,Bloomington IL,Joliet IL,Chicago IL
57|Sikeston MO,Carbondale IL,Effingham IL,Champaign IL,Kankakee IL,Chicago IL
64|Saint Louis MO,Evansville IN,Louisville KY,Lexington KY,Huntington WV,Charleston WV,Beckley WV,Staunton VA,Charlottesville VA,Richmond VA,Norfolk VA
65|Mobile AL,Montgomery AL,Birmingham AL,Decatur AL,Nashville TN,Bowling Green KY,Louisville KY,Indianapolis IN,Lafayette IN,Gary IN
69|Indianapolis IN,Fort Wayne IN,Lansing MI,Flint MI,Port Huron MI
70|Richfield UT,Grand Junction CO,Glenwood Springs CO,Frisco CO,Denver CO,Limon CO,Goodland KS,Hays KS,Salina KS,Topeka KS,Kansas City MO,Columbia MO,Saint Louis MO,Effingham IL,Terre Haute IN,Indianapolis IN,Dayton OH,Columbus OH,Wheeling WV,Washington PA,Everett PA,Hagerstown MD,Frederick MD,Baltimore MD
75|Miami FL,Naples FL,Fort Myers FL,Tampa FL,Ocala FL,Gainesville FL,Lake City FL,Valdosta GA,Macon GA,Atlanta GA,Chattanooga TN,Knoxville TN,Lexington KY,Cincinnati OH,Dayton OH,Toledo OH,Detroit MI,Flint MI,Saginaw MI,Grayling MI,Sault Ste. Marie MI
77|Columbia SC,Charlotte NC,Statesville NC,Wytheville VA,Beckley WV,Charleston WV,Marietta OH,Canton OH,Cleveland OH
80|San Francisco CA,Sacramento CA,Truckee CA,Reno NV,Lovelock NV,Winnemucca NV,Elko NV,Wendover UT,Salt Lake City UT,Evanston WY,Rock Springs WY,Rawlins WY,Laramie WY,Cheyenne WY,Sidney NE,North Platte NE,Kearney NE,Lincoln NE,Omaha NE,Des Moines IA,Iowa City IA,Davenport IA,Joliet IL,Gary IN,South Bend IN,Toledo OH,Cleveland OH,Youngstown OH,Clarion PA,Bloomsburg PA,Stroudsburg PA,Paterson NJ,New York City NY
81|Knoxville TN,Bristol VA,Wytheville VA,Roanoke VA,Staunton VA,Winchester VA,Hagerstown MD,Harrisburg PA,Scranton PA,Binghamton NY,Syracuse NY,Watertown NY
84|Portland OR,Hood River OR,Pendleton OR,La Grande OR,Baker City OR,Ontario OR,Boise ID,Twin Falls ID,Ogden UT
85|Montgomery AL,Atlanta GA,Greenville SC,Charlotte NC,Greensboro NC,Durham NC,Petersburg VA
87|New York City NY,Kingston NY,Albany NY,Glens Falls NY,Plattsburgh NY
89|Concord NH,Montpelier VT,Burlington VT,Saint Albans VT
90|Seattle WA,Ellensburg WA,Moses Lake WA,Spokane WA,Coeur d'Alene ID,Missoula MT,Butte MT,Bozeman MT,Billings MT,Sheridan WY,Buffalo WY,Gillette WY,Rapid City SD,Murdo SD,Mitchell SD,Sioux Falls SD,Albert Lea MN,La Crosse WI,Madison WI,Rockford IL,Chicago IL,Gary IN,South Bend IN,Toledo OH,Cleveland OH,Erie PA,Buffalo NY,Rochester NY,Syracuse NY,Utica NY,Albany NY,Springfield MA,Worcester MA,Boston MA
91|New Haven CT,Hartford CT,Springfield MA,Brattleboro VT,White River Junction VT,Saint Johnsbury VT,Newport VT
93|Boston MA,Manchester NH,Concord NH,Littleton NH,Saint Johnsbury VT
94|Billings MT,Miles City MT,Glendive MT,Dickinson ND,Bismarck ND,Jamestown ND,Fargo ND,Saint Cloud MN,Minneapolis MN,Eau Claire WI,Madison WI,Milwaukee WI,Chicago IL,Kalamazoo MI,Jackson MI,Ann Arbor MI,Detroit MI
95|Miami FL,West Palm Beach FL,Daytona Beach FL,Jacksonville FL,Savannah GA,Florence SC,Fayetteville NC,Rocky Mount NC,Petersburg VA,Richmond VA,Washington DC,Baltimore MD,Wilmington DE,Philadelphia PA,Trenton NJ,New York City NY,New Haven CT,Providence RI,Boston MA,Portsmouth NH,Portland ME,Augusta ME,Bangor ME,Houlton ME`;

/**
 * Turns the table into one object for each road, with the number kept as text and the towns in
 * travel order, so that neighbours in the list are neighbours on the road. Here a number names a
 * single row, but 20, 70, 89, 90, 93 and 95 also stand in the list of highways, so code that joins
 * both lists has to keep the kind of road beside the number. Roads meet where the same town stands
 * in two rows: Flagstaff AZ ends 17 and lies in the middle of 40, and both rows have to spell it
 * alike. The trim drops the line break before the first row.
 */
export const interstates = rows
  .trim()
  .split('\n')
  .map((row) => {
    // The bar parts the number from the towns and the comma parts the towns, so neither sign may
    // occur inside a name; blanks, full stops and apostrophes may, as in "Sault Ste. Marie MI" and
    // "Coeur d'Alene ID". The state at the end belongs to the name: Las Vegas NV lies on 15 and
    // Las Vegas NM on 25, and without it they would be one town. There is no default for the
    // towns, so a row without a bar throws as soon as the module loads. "17|Phoenix AZ,Camp Verde
    // AZ,Flagstaff AZ" becomes number "17" with three towns.
    const [number, towns] = row.split('|');
    return { number, towns: towns.split(',') };
  });
