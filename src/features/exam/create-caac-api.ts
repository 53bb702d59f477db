/*
 * Binds the trainer's service functions to one role and user id, and compares both with the
 * session before each call and again once its answer is there. Whoever holds the object needs no
 * checks of their own, but needs a new object for another person.
 */
import { ApiError } from '@/core/http';
import type { AppRole } from '@/core/storage';
import {
  advanceExam,
  checkExamAnswer,
  fetchCaacDashboard,
  fetchCourseChapters,
  fetchCourseVideo,
  fetchCourseVideos,
  fetchExamDetail,
  fetchExamRules,
  fetchFailedExams,
  fetchPracticePlan,
  fetchQuestions,
  removeWrongQuestion,
  sendPracticeAnswers,
  startExam,
  submitExam,
} from '@/services/api/caac';
import { getActiveRole, userModel } from '@/session';

/** The trainer's calls for one person. They fail as soon as somebody else is there. */
export function createCaacApi(role: AppRole, userId: string) {
  function checkIdentity() {
    // Comes first, because an empty id would equal the empty id of a session without a user.
    if (!userId) throw new ApiError(0, '请先登录后查看学习记录');
    if (getActiveRole() !== role || userModel.userId !== userId) {
      throw new ApiError(0, '登录身份已变化，请重新进入练习');
    }
  }

  // Keeps the parameters and answer type of the wrapped call. Being async, it turns a failed check
  // into a rejection.
  const forOwner =
    <Given extends unknown[], Answer>(call: (...given: Given) => Promise<Answer>) =>
    async (...given: Given) => {
      checkIdentity();
      const answer = await call(...given);
      // Drops an answer that belongs to the person before; what the request did on the server
      // stays done.
      checkIdentity();
      return answer;
    };

  return {
    courseChapters: forOwner(fetchCourseChapters),
    courseVideos: forOwner(fetchCourseVideos),
    courseVideo: forOwner(fetchCourseVideo),
    examRules: forOwner(fetchExamRules),
    startExam: forOwner(startExam),
    checkExamAnswer: forOwner(checkExamAnswer),
    advanceExam: forOwner(advanceExam),
    submitExam: forOwner(submitExam),
    failedExams: forOwner(fetchFailedExams),
    examDetail: forOwner(fetchExamDetail),
    dashboard: forOwner(fetchCaacDashboard),
    questions: forOwner(fetchQuestions),
    plan: forOwner(fetchPracticePlan),
    answers: forOwner(sendPracticeAnswers),
    removeWrong: forOwner(removeWrongQuestion),
  };
}

export type CaacApi = ReturnType<typeof createCaacApi>;
