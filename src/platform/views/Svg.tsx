export {
  Circle,
  Defs,
  FeColorMatrix,
  Filter,
  G,
  Image,
  LinearGradient,
  Path,
  Stop,
  Svg,
} from 'react-native-svg';
