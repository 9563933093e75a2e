/*
 * Plays the paper money animation in a loop at a fixed size.
 */
import { LottieView } from './LottieView';
import moneyAirplaneAnimation from './moneyAirplaneAnimation.json';

export default function MoneyAirplaneAnimation() {
  return <LottieView source={moneyAirplaneAnimation} width={393} height={267} testID="money-airplane-animation" />;
}
