import Bug from '~icons/ph/bug-duotone'
import Buildings from '~icons/ph/buildings-duotone'
import Cake from '~icons/ph/cake-duotone'
import CalendarCheck from '~icons/ph/calendar-check-duotone'
import CalendarDots from '~icons/ph/calendar-dots-duotone'
import Certificate from '~icons/ph/certificate-duotone'
import ChartBar from '~icons/ph/chart-bar-duotone'
import ChatCircleDots from '~icons/ph/chat-circle-dots-duotone'
import ChatText from '~icons/ph/chat-text-duotone'
import Chats from '~icons/ph/chats-duotone'
import ClipboardText from '~icons/ph/clipboard-text-duotone'
import Exam from '~icons/ph/exam-duotone'
import FileText from '~icons/ph/file-text-duotone'
import Fire from '~icons/ph/fire-duotone'
import Gift from '~icons/ph/gift-duotone'
import Globe from '~icons/ph/globe-simple-duotone'
import GraduationCap from '~icons/ph/graduation-cap-duotone'
import HandCoins from '~icons/ph/hand-coins-duotone'
import HandHeart from '~icons/ph/hand-heart-duotone'
import HandTap from '~icons/ph/hand-tap-duotone'
import Handshake from '~icons/ph/handshake-duotone'
import Headset from '~icons/ph/headset-duotone'
import Heartbeat from '~icons/ph/heartbeat-duotone'
import House from '~icons/ph/house-duotone'
import IdentificationBadge from '~icons/ph/identification-badge-duotone'
import Image from '~icons/ph/image-duotone'
import Info from '~icons/ph/info-duotone'
import Lightning from '~icons/ph/lightning-duotone'
import ListChecks from '~icons/ph/list-checks-duotone'
import LockKey from '~icons/ph/lock-key-duotone'
import Newspaper from '~icons/ph/newspaper-duotone'
import NotePencil from '~icons/ph/note-pencil-duotone'
import PaperPlane from '~icons/ph/paper-plane-tilt-duotone'
import PhoneCall from '~icons/ph/phone-call-duotone'
import Prohibit from '~icons/ph/prohibit-duotone'
import Receipt from '~icons/ph/receipt-duotone'
import ShieldCheck from '~icons/ph/shield-check-duotone'
import SignOut from '~icons/ph/sign-out-duotone'
import SquaresFour from '~icons/ph/squares-four-duotone'
import Star from '~icons/ph/star-duotone'
import Storefront from '~icons/ph/storefront-duotone'
import UserCheck from '~icons/ph/user-check-duotone'
import UserCircle from '~icons/ph/user-circle-duotone'
import UserFocus from '~icons/ph/user-focus-duotone'
import Users from '~icons/ph/users-duotone'
import VideoCamera from '~icons/ph/video-camera-duotone'
import Wallet from '~icons/ph/wallet-duotone'
import WarningCircle from '~icons/ph/warning-circle-duotone'

/** The icons of the app's features: a feature has the same one wherever it is met. */
export const featureIcons = {
  home: House,
  todos: ListChecks,
  hottest: Fire,
  messages: ChatCircleDots,
  allFeatures: SquaresFour,
  recommend: Lightning,
  payments: HandCoins,
  complaints: WarningCircle,
  about: Info,
  customerService: Headset,
  unions: Handshake,
  ordersOfToday: CalendarCheck,
  dispatch: PaperPlane,
  schedule: CalendarDots,
  debug: Bug,
  signOut: SignOut,

  // Aunties
  aunties: HandHeart,
  exams: Exam,
  interviews: Chats,
  todayDuty: UserCheck,
  selfRegistration: NotePencil,
  revisits: PhoneCall,
  evaluations: Star,
  auntieBirths: Cake,
  banned: Prohibit,

  // Customers
  customers: Users,
  videoInterview: VideoCamera,
  contracts: FileText,
  customerBirths: Gift,
  selfBooking: HandTap,
  sms: ChatText,

  // What makes the company known
  microSite: Globe,
  posters: Image,
  articles: Newspaper,
  trains: GraduationCap,

  // Additional services
  insurance: ShieldCheck,
  health: Heartbeat,
  credits: UserFocus,
  certificates: Certificate,

  // The store and the company
  statistics: ChartBar,
  ledger: Receipt,
  staff: IdentificationBadge,
  stores: Storefront,
  company: Buildings,
  wallet: Wallet,
  profile: UserCircle,
  password: LockKey,

  // Orders
  orders: ClipboardText,
}
