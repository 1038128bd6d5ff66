// Number, then the towns along the way: long roads through empty country, where towns lie too far apart to be joined
// like neighbours.
const rows = `
2|Spokane WA,Sandpoint ID,Kalispell MT,Havre MT,Glasgow MT,Williston ND,Minot ND
6|Provo UT,Price UT,Moab UT
12|Helena MT,Roundup MT,Miles City MT
14|Cody WY,Sheridan WY
20|Bend OR,Burns OR,Ontario OR
26|Madras OR,John Day OR,Ontario OR
26|Idaho Falls ID,Jackson WY,Riverton WY,Casper WY
50|Fallon NV,Ely NV,Delta UT,Nephi UT
50|Montrose CO,Gunnison CO,Pueblo CO
60|Socorro NM,Springerville AZ,Show Low AZ,Globe AZ
70|Green River WY,Vernal UT,Craig CO,Steamboat Springs CO
89|Page AZ,Kanab UT,Richfield UT
89|Livingston MT,West Yellowstone MT,Jackson WY
90|Alpine TX,Del Rio TX
93|Twin Falls ID,Wells NV,Ely NV,Las Vegas NV
95|Winnemucca NV,Burns OR
95|Fallon NV,Tonopah NV,Las Vegas NV
160|Durango CO,Cortez CO,Kayenta AZ,Tuba City AZ,Flagstaff AZ
191|Moab UT,Grand Junction CO
191|Moab UT,Blanding UT,Farmington NM
191|Rock Springs WY,Jackson WY
395|Burns OR,Lakeview OR,Alturas CA,Susanville CA,Reno NV
395|Reno NV,Bishop CA,Ridgecrest CA,Barstow CA
`;

/**
 * Turns the table into objects that keep the number as text and the towns in travel order. The
 * text starts and ends with a line break, so without trim the split would yield an empty row at
 * both ends. Numbers repeat: 191 has three rows, which stay three separate stretches, so the
 * number can't serve as a key.
 */
export const highways = rows
  .trim()
  .split('\n')
  .map((row) => {
    // The empty defaults cover a row without a bar: it would give a list holding one empty town
    // name instead of throwing. "6|Provo UT,Price UT,Moab UT" gives number "6" and three towns.
    const [number = '', towns = ''] = row.split('|');
    return { number, towns: towns.split(',') };
  });
