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

/** The icons of the app's features by code point: a feature has the same one wherever it is met. */
export const vemoIcons = {
  E600: House,
  E601: ListChecks,
  E603: Fire,
  E604: ChatCircleDots,
  E605: SquaresFour,
  E606: Lightning,
  E607: HandCoins,
  E608: WarningCircle,
  E610: Info,
  E611: Headset,
  E617: Handshake,
  E618: CalendarCheck,
  E619: PaperPlane,
  E61A: CalendarDots,
  E6FE: Bug,
  E6FF: SquaresFour,
  E879: SignOut,

  // Aunties
  E700: HandHeart,
  E703: Exam,
  E704: Chats,
  E705: UserCheck,
  E706: NotePencil,
  E707: PhoneCall,
  E708: Star,
  E70A: Cake,
  E70B: Prohibit,

  // Customers
  E800: Users,
  E803: VideoCamera,
  E805: FileText,
  E806: Gift,
  E807: HandTap,
  E808: ChatText,

  // What makes the company known
  E901: Globe,
  E902: Image,
  E904: Newspaper,
  E907: GraduationCap,

  // Additional services
  EA01: ShieldCheck,
  EA02: Heartbeat,
  EA03: UserFocus,
  EA04: Certificate,

  // The store and the company
  EB01: ChartBar,
  EB02: Receipt,
  EB03: IdentificationBadge,
  EB04: Storefront,
  EB05: Buildings,
  EB06: Wallet,
  EB07: UserCircle,
  EB08: LockKey,

  // Orders
  EC00: ClipboardText,
}
