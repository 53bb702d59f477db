import { fetchNearbyPilots } from './location';
import { cancelAccount, fetchUserProfile, userLogin, userLogout } from './login';
import { checkShowAlert } from './profile';

/** The calls of the user's side. A screen that needs one family imports that instead. */
export const userApi = {
  cancelAccount,
  checkShowAlert,
  fetchNearbyPilots,
  fetchUserProfile,
  userLogin,
  userLogout,
};
