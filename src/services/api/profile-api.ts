/** The person's own record and the homepage they show to others, for screens that deal with both. */
export {
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  getQuoteRuleText,
  getServiceTypeText,
  updatePilotHomepage,
  validateHomepageUpdateParams,
} from './pilot-homepage';
export { getUserProfile, updateAvatar, updateNickname } from './profile';
