export interface LanguageItem {
  code: string;
  /** Language and region. */
  changeCode: string;
  /** The language's own name for itself. */
  displayName: string;
  name: string;
}

const locale = (changeCode: string, displayName: string, name: string): LanguageItem => ({
  code: changeCode.slice(0, 2),
  changeCode,
  displayName,
  name,
});

/** The locales that the app may offer. */
export const locales = [
  locale('id_ID', 'Bahasa Indonesia', 'Indonesian'),
  locale('ms_MY', 'Bahasa Melayu', 'Malay'),
  locale('en_US', 'English', 'English'),
  locale('es_ES', 'Español', 'Spanish'),
  locale('fr_FR', 'Français', 'French'),
  locale('sw_TZ', 'Kiswahili', 'Swahili'),
  locale('uz_UZ', 'O‘zbekcha', 'Uzbek'),
  locale('pt_PT', 'Português', 'Portuguese'),
  locale('vi_VN', 'Tiếng Việt', 'Vietnamese'),
  locale('ar_AE', 'العربية', 'Arabic'),
  locale('th_TH', 'ไทย', 'Thai'),
  locale('ja_JP', '日本語', 'Japanese'),
];
