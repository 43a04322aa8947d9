/*
 * Ties the record of one run to its job and telling.
 */
namespace Dusmere.Simulator;

internal sealed record SurveyedRun(int Job, Telling Telling, RunRecord Record);
