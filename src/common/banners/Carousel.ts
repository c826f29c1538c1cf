export { Carousel, type CarouselRef } from 'react-native-reanimated-carousel'
