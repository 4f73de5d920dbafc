import { SAMSUNG_GALAXY_Z_FLIP } from '@/core/constants';
import { deviceInfo } from '@/device/deviceInfo';
import { moderateScale } from './scaling';

export { moderateScale, normalize, scale, verticalModerateScale, verticalScale } from './scaling';

export const colors = {
  primaryWhite: '#FFFFFF',
  primaryGrey: '#707070',
  primaryBlack: '#000000',
  primarySky: '#41D4CE',
  secondaryBlue: '#045BAA',
  offGreen: '#F93568',
  shedGreen: '#F93568',
  lavenderGray: '#F0F1F5',
  hellGreen: '#F93568',
  lightGrayishBlue: '#C8C8D3',
  transparentBlack: '#00000014',
  silver: '#B4B4B4',
  teal: '#F93568',
  lightGray: '#EFEFEF',
  dimGray: '#666766',
  fullyTransparentBlack: '#00000029',
  opTransparentBlack: '#0000001A',
  offYellow: '#F93568',
  backgroundTeal: '#FFF',
  lowGrey: '#D1D1D1',
  OldPink: '#045BAA',
  Highlight: '#41D4CE',
  ModalGrey: '#CFCFCF',
  buttonColor: '#0458A9',
  btnInactiveColor: '#81abd4',
  IndividualCircle: '#36CE77',
  StudentCircle: '#AEE249',
  InstitutionCircle: '#D8D848',
  deleteBtn: '#D40000',
  red: 'red',
  darkBlue: '#022E55',
  candidateTextColor: '#959595',
  backgroundColor: '#f8f8f8',
  lightGreen: '#36ce77',
  lightBlue: '#cff4f3',
  borderColor: '#ccc',
  inputOffGray: '#e9ecef',
  newBtnColor: '#7d5ebc',
} as const;

export const fonts = {
  regular: 'Poppins-Regular',
  bold: 'Poppins-Bold',
  medium: 'Poppins-Medium',
  semibold: 'Poppins-SemiBold',
  italic: 'Poppins-Italic',
} as const;

export const { isTablet } = deviceInfo;

const SMALLEST_TEXT = 9;

const textSize = (phone: number, tablet: number) => Math.max(SMALLEST_TEXT, moderateScale(isTablet ? tablet : phone));

export const size = {
  logoText: textSize(18, 12),
  header: textSize(16, 10),
  title: textSize(14, 8),
  description: textSize(12, 6),
  smallText: textSize(10, 4),
  buttonText: textSize(14, 8),
  mediumText: textSize(12, 7),
  linkText: textSize(11, 5),
  bigButton: textSize(14, 10),
};

/** Tablets, iPads and the foldable: most screens have smaller design numbers for them. */
export const isLargeScreen = isTablet || deviceInfo.isPad || deviceInfo.model === SAMSUNG_GALAXY_Z_FLIP;
