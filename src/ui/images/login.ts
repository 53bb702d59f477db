/*
 * Gathers the login pictures into one typed object, taking the logo from the shared app module and
 * the others from the login assets folder.
 */
import { appIcon } from './app';
import { group } from './group';

/**
 * `logo` is the same value that the profile group offers as `whiteLogo`; replacing `appIcon`
 * changes both.
 */
export const loginImages = group({
  decorGlow: require('../../../assets/images/login/decor-glow.svg'),
  decorWave: require('../../../assets/images/login/decor-wave.svg'),
  logo: appIcon,
  roleUser: require('../../../assets/images/login/role-user.svg'),
  rolePilot: require('../../../assets/images/login/role-pilot.svg'),
  decorGlowSms: require('../../../assets/images/login/decor-glow-sms.svg'),
  decorWaveSms: require('../../../assets/images/login/decor-wave-sms.svg'),
  fieldBg: require('../../../assets/images/login/field-bg.svg'),
  btnLogin: require('../../../assets/images/login/btn-login.svg'),
  icCheckboxOff: require('../../../assets/images/login/ic-checkbox-off.svg'),
  icCheckboxOn: require('../../../assets/images/login/ic-checkbox-on.svg'),
});
