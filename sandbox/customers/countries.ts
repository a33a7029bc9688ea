/** Alpha-2 and alpha-3 code of every country, written together. */
const codes =
  'AFAFG ALALB DZDZA ASASM ADAND AOAGO AIAIA AGATG ARARG AMARM AWABW AUAUS ATAUT AZAZE BSBHS BHBHR ' +
  'BDBGD BBBRB BYBLR BEBEL BZBLZ BJBEN BMBMU BTBTN BOBOL BABIH BWBWA BRBRA IOIOT BNBRN BGBGR BFBFA ' +
  'BIBDI KHKHM CMCMR CACAN CVCPV KYCYM CFCAF TDTCD CLCHL CNCHN CXCXR CCCCK COCOL KMCOM CGCOG CDCOD ' +
  'CKCOK CRCRI CICIV HRHRV CUCUB CYCYP CZCZE DKDNK DJDJI DMDMA DODOM ECECU EGEGY SVSLV GQGNQ ERERI ' +
  'EEEST ETETH FKFLK FOFRO FJFJI FIFIN FRFRA GFGUF PFPYF GAGAB GMGMB GEGEO DEDEU GHGHA GIGIB GRGRC ' +
  'GLGRL GDGRD GPGLP GUGUM GTGTM GNGIN GWGNB GYGUY HTHTI VAVAT HNHND HKHKG HUHUN ISISL ININD IDIDN ' +
  'IRIRN IQIRQ IEIRL ILISR ITITA JMJAM JPJPN JOJOR KZKAZ KEKEN KIKIR KPPRK KRKOR KWKWT KGKGZ LALAO ' +
  'LVLVA LBLBN LSLSO LRLBR LYLBY LILIE LTLTU LULUX MOMAC MGMDG MWMWI MYMYS MVMDV MLMLI MTMLT MHMHL ' +
  'MQMTQ MRMRT MUMUS YTMYT MXMEX FMFSM MDMDA MCMCO MNMNG MSMSR MAMAR MZMOZ MMMMR NANAM NRNRU NPNPL ' +
  'NLNLD NCNCL NZNZL NINIC NENER NGNGA NUNIU NFNFK MPMNP MKMKD NONOR OMOMN PKPAK PWPLW PSPSE PAPAN ' +
  'PGPNG PYPRY PEPER PHPHL PNPCN PLPOL PTPRT PRPRI QAQAT REREU ROROU RURUS RWRWA SHSHN KNKNA LCLCA ' +
  'PMSPM VCVCT WSWSM SMSMR STSTP SASAU SNSEN SCSYC SLSLE SGSGP SKSVK SISVN SBSLB SOSOM ZAZAF ESESP ' +
  'LKLKA SDSDN SRSUR SJSJM SZSWZ SESWE CHCHE SYSYR TWTWN TJTJK TZTZA THTHA TLTLS TGTGO TKTKL TOTON ' +
  'TTTTO TNTUN TRTUR TMTKM TCTCA TVTUV UGUGA UAUKR AEARE GBGBR USUSA UYURY UZUZB VUVUT VEVEN VNVNM ' +
  'VGVGB VIVIR WFWLF EHESH YEYEM ZMZMB ZWZWE AXALA BQBES CWCUW GGGGY IMIMN JEJEY MEMNE BLBLM MFMAF ' +
  'RSSRB SXSXM SSSSD XKXKK';

const muslim = new Set(
  'AF DZ AZ BH BD BN TD KM DJ EG GM GN ID IR IQ JO KZ KW KG LB LY MY MV ML MR YT MA NE OM PK PS QA SA SN SO SD SY TJ TN TR TM AE UZ EH YE'.split(
    ' ',
  ),
);

const shortNames: Record<string, string> = { HK: 'Hong Kong', MO: 'Macao', MM: 'Myanmar' };

function namesIn(language: string) {
  // The app is written in the Portuguese of Portugal.
  const locale = language === 'pt' ? 'pt-PT' : language;
  const names = new Intl.DisplayNames([locale, 'en'], { type: 'region' });
  // The app's type face has no ʻ, which Uzbek names hold.
  return (A2: string) =>
    (language === 'en' && shortNames[A2]) || (names.of(A2) ?? A2).replaceAll('ʻ', '‘');
}

/** The name of the country with this alpha-3 code; empty where there is none. */
export function countryName(A3: string, language = 'en') {
  const pair = codes.split(' ').find((codesOfOne) => codesOfOne.slice(2) === A3);
  return pair ? namesIn(language)(pair.slice(0, 2)) : '';
}

/** Every country with its name in a language, in the order of the names. */
export function countriesIn(language: string) {
  const nameOf = namesIn(language);
  return codes
    .split(' ')
    .map((pair) => {
      const A2 = pair.slice(0, 2);
      return {
        A2,
        A3: pair.slice(2),
        name: nameOf(A2),
        emoji: String.fromCodePoint(...[...A2].map((letter) => 0x1f1a5 + letter.charCodeAt(0))),
        isMuslim: muslim.has(A2),
      };
    })
    .sort((a, b) => a.name.localeCompare(b.name, language));
}
