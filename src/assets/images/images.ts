import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Banknote from 'lucide-react-native/icons/banknote';
import Bell from 'lucide-react-native/icons/bell';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Car from 'lucide-react-native/icons/car';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import ConciergeBell from 'lucide-react-native/icons/concierge-bell';
import Copy from 'lucide-react-native/icons/copy';
import CreditCard from 'lucide-react-native/icons/credit-card';
import CreditCardX from 'lucide-react-native/icons/credit-card-x';
import Delete from 'lucide-react-native/icons/delete';
import Download from 'lucide-react-native/icons/download';
import Droplets from 'lucide-react-native/icons/droplets';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileCheck from 'lucide-react-native/icons/file-check';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Headset from 'lucide-react-native/icons/headset';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import Landmark from 'lucide-react-native/icons/landmark';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Link from 'lucide-react-native/icons/link';
import Lock from 'lucide-react-native/icons/lock';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Navigation from 'lucide-react-native/icons/navigation';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import Receipt from 'lucide-react-native/icons/receipt';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import ScanFace from 'lucide-react-native/icons/scan-face';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smartphone from 'lucide-react-native/icons/smartphone';
import SmartphoneCharging from 'lucide-react-native/icons/smartphone-charging';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash from 'lucide-react-native/icons/trash';
import Tv from 'lucide-react-native/icons/tv';
import Umbrella from 'lucide-react-native/icons/umbrella';
import Undo2 from 'lucide-react-native/icons/undo-2';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import Wallet from 'lucide-react-native/icons/wallet';
import Wifi from 'lucide-react-native/icons/wifi';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import {
  applyForLoan,
  capitalMarketsAppSmall,
  createInvestment,
  creditCard,
  loan,
  mobileAppOpenNewCreditCard,
  orlune,
  primo,
  tavix as tavixAd,
} from './drawings/adverts';
import { debitCardIcon, lumioCardPicture, trnIdIcon, visaDebitCard } from './drawings/cards';
import {
  creditCardMastercard,
  creditCardVantex,
  creditCardVisa,
  lumioLogo,
  zavLogo,
  zavLogoReverse,
  zavLogoWhite,
} from './drawings/logos';
import { chatWithUs, convenience, heyThere, tapToTopUp } from './drawings/onboarding';
import {
  comingSoon,
  errorFetchingData,
  estimatedWaitTime,
  newAccountOpeningSelectAccount,
  noResults,
  noResultsFound,
  quickSendSetupImage,
  topUpHeader,
} from './drawings/scenes';
import { signUpComplete } from './drawings/signUpComplete';
import { splashScreenHorizontal, splashScreenPortrait } from './drawings/splash';
import {
  hardTokenBack,
  rsaHardTokenIcon,
  rsaHardTokenWhite,
  rsaSecureIDAppIcon,
  rsaTokenBackWithSerialNumber,
  rsaTokenSwitch,
  rsaTokenWhite,
  rsaVideoImagePreview,
} from './drawings/tokens';
import { flags } from './flags';
import { BankPlus, Warning } from './glyphs';
import { openGroup } from './ImageComponent';
import { badge, icon } from './icon';
import { ink } from './ink';

/** Pictures that serve several names. */
const bankWithPlus = icon(BankPlus);
const bill = icon(ReceiptText);
const calendar = icon(CalendarDays);
const car = icon(Car);
const circlePlus = icon(CirclePlus);
const circlePlusLight = icon(CirclePlus, ink.white);
const darkWarning = icon(Warning);
const downChevron = icon(ChevronDown);
const feedback = icon(MessageSquareText);
const house = icon(House);
const lightWarning = icon(Warning, ink.white);
const rightArrow = icon(ArrowRight);
const settings = icon(Settings);
const tickLight = icon(Check, ink.white, 3.5);
const topUp = icon(SmartphoneCharging);
const transfer = icon(ArrowLeftRight);
const wallet = icon(Wallet);

/**
 * Every picture of the app by name. Sizes and screen-reader labels are given where it is shown.
 * Names say the background a picture is for: Dark ones stand on light pages, Light and White ones on blue.
 */
export const images = {
  addBlue: circlePlus,
  addLightBlue: icon(CirclePlus, ink.blue),
  addGrey: icon(CirclePlus, ink.grey),
  addRecipient: icon(UserRoundPlus, ink.navy, 1.5),
  arrowBlue: icon(ArrowRight, ink.blue),
  autoLoanIcon: car,
  backspace: icon(Delete),
  backToIconDark: icon(Undo2),
  backToIconLight: icon(Undo2, ink.white),
  billPayment: bill,
  billPaymentDark: bill,
  billPaymentBlue: icon(ReceiptText, ink.blue),
  calendarIcon: calendar,
  cancelLight: icon(X, ink.white),
  closeDark: icon(X),
  checked: tickLight,
  circlePlusBlue: circlePlus,
  circleMinusBlue: icon(CircleMinus),
  chevronRightDark: icon(ChevronRight),
  clearIcon: icon(CircleX, ink.grey),
  comingSoon,
  creditCardBlocking: icon(CreditCardX),
  cardLocked: icon(Lock, ink.white),
  creditCardOfferLight: badge(CreditCard),
  creditCardVantex,
  creditCardMastercard,
  creditCardVisa,
  defaultEmptyStateIcon: darkWarning,
  debitCardIcon,
  digitalLoanIcon: icon(HandCoins, ink.navy, 1.5),
  digitalLoanLight: badge(HandCoins),
  documentIcon: icon(FileText),
  downArrowDark: downChevron,
  downArrowLight: icon(ChevronDown, ink.white),
  downArrow: icon(ChevronDown, ink.grey),
  downArrowBlue: icon(ChevronDown, ink.blue),
  download: icon(Download),
  dropdownArrowDark: downChevron,
  editIcon: icon(Pencil),
  email: icon(Mail),
  errorFetchingData,
  estimatedWaitTime,
  faceIdLight: icon(ScanFace, ink.white),
  faceIdBlue: icon(ScanFace, ink.blue),
  faceIdDark: icon(ScanFace),
  feedback,
  fingerprint: icon(Fingerprint),
  hardTokenBack,
  fingerprintBlue: icon(Fingerprint, ink.blue),
  fingerprintWhite: icon(Fingerprint, ink.white),
  informationIconBlue: icon(Info),
  liveChatIcon: badge(MessageCircleMore, ink.navy, 'transparent'),
  locationArrow: icon(Navigation, ink.blue),
  lockedPadlock: icon(Lock, ink.white),
  maximizeLight: circlePlusLight,
  menuIcon: icon(Menu, ink.white),
  menuIconDark: icon(Menu),
  lumioLogo,
  lumioCardPicture,
  minimizeLight: icon(CircleMinus, ink.white),
  mobileTopUpDark: topUp,
  mobileTopUpDarkLarge: topUp,
  mortgageIcon: house,
  zavLogo,
  tavix: wallet,
  tickLight,
  zavLogoReverse,
  zavLogoWhite,
  newAccountOpeningSelectAccount,
  noticeIcon: lightWarning,
  noResults,
  noResultsFound,
  notifications: badge(Bell),
  notificationsWhite: icon(Bell, ink.white),
  notificationsError: darkWarning,
  openNewBankAccountIconDark: bankWithPlus,
  // The eye says what the password is now, not what a press does.
  passwordHidden: icon(Eye),
  passwordShown: icon(EyeOff),
  playIconBlue: icon(CirclePlay, ink.blue),
  plusIconAndroidWhite: circlePlusLight,
  quickSendDark: icon(Zap),
  quickSendWhite: icon(Zap, ink.white),
  quickSendYellow: icon(Zap, ink.yellow),
  quickSendSetupImage,
  rateIconDark: icon(ThumbsUp),
  rateIconLight: icon(ThumbsUp, ink.white),
  retryIcon: icon(RefreshCw, ink.red),
  rightArrowAndroidWhite: icon(ArrowRight, ink.white),
  rightArrowAndroidBlack: rightArrow,
  rightArrowBlueAndroid: rightArrow,
  rsaTokenBackWithSerialNumber,
  rsaTokenWhite,
  rsaTokenSwitch,
  rsaHardTokenWhite,
  rsaVideoImagePreview,
  splashScreenHorizontal,
  searchDark: icon(Search),
  sendIconDark: icon(Send),
  sendIconLight: icon(Send, ink.white),
  sendIconBlue: icon(Send, ink.blue),
  sendIconDisabled: icon(Send, ink.grey),
  settings,
  shareIconLight: icon(Share2, ink.white),
  splashScreenPortrait,
  shareIconDark: icon(Share2),
  statementsDark: icon(Files),
  timeIconLight: icon(Clock, ink.white, 3),
  topUpHeader,
  transferDark: transfer,
  tickBlue: icon(Check),
  trashBlue: icon(Trash),
  trnIdIcon,
  tokenResync: icon(RefreshCw, ink.white),
  unsecuredIcon: icon(Banknote),
  user: icon(CircleUserRound, ink.white, 1.5),
  visaDebitCard,
  warning: lightWarning,

  ad: {
    applyForLoan,
    capitalMarketsAppSmall,
    createInvestment,
    creditCard,
    primo,
    loan,
    mobileAppOpenNewCreditCard,
    orlune,
    tavix: tavixAd,
  },
  backArrow: {
    android: { dark: icon(ArrowLeft), light: icon(ArrowLeft, ink.white) },
    iOS: { dark: icon(ChevronLeft), light: icon(ChevronLeft, ink.white) },
  },
  categories: openGroup({
    allCategories: icon(LayoutGrid),
    cable: icon(Tv),
    education: icon(GraduationCap),
    electricity: icon(Lightbulb),
    financialAndMortgageInst: icon(Landmark),
    insurance: icon(Umbrella),
    internetServiceProviders: icon(Wifi),
    otherBills: icon(Receipt),
    security: icon(ShieldCheck),
    strataPayment: icon(Building2),
    telephone: icon(Phone),
    topUp,
    water: icon(Droplets),
  }),
  menuIcons: {
    manageAccountsDark: icon(SlidersHorizontal),
    settingsDark: settings,
    abmLocatorDark: icon(MapPin),
    billPaymentDark: bill,
    calendarDark: calendar,
    carLoanCalculatorDark: car,
    currencyConverterDark: icon(Coins),
    faqDark: icon(CircleQuestionMark),
    moneyServicesDark: icon(Banknote),
    mortgageCalculatorDark: house,
    pensionCalculatorDark: icon(PiggyBank),
    brindelDark: icon(ConciergeBell),
    tavix: wallet,
    notificationsDark: icon(Bell),
    openNewAccount: bankWithPlus,
    otherChannelFeeback: feedback,
    profileDark: icon(UserRound),
    policies: icon(ScrollText),
    supportDark: icon(Headset),
    termsOfUsageDark: icon(FileCheck),
    mobileTopUpDark: topUp,
    transferDark: transfer,
  },
  onboarding: { heyThere, tapToTopUp, chatWithUs, convenience },
  securitySetupCompleteCongratulations: { rsaHardTokenIcon, rsaSecureIDAppIcon, signUpComplete },
  signUp: {
    copyDisabled: icon(Copy, ink.grey),
    copyEnabled: icon(Copy, ink.blue),
    downloadDisabled: icon(Download, ink.grey),
    downloadEnabled: icon(Download, ink.blue),
    existingCustomer: icon(UserRoundCheck),
    linkDisabled: icon(Link, ink.grey),
    linkEnabled: icon(Link, ink.blue),
    mobileBanking: icon(Smartphone),
    newBankAccountLightBlue: bankWithPlus,
  },
  flags: openGroup(flags),
};
