import { ComingScreen } from '@/common/ComingScreen'

type PromotionalCalendarWebviewProps = { calendarType?: string; goBack: () => void }

export const PromotionalCalendarWebview = (_props: PromotionalCalendarWebviewProps) => <ComingScreen />
