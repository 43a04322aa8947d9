namespace Dusmere.Game;

using System;

/// <summary>One step of the start-up: a frame's worth of work, and what the log calls it.</summary>
/// <param name="MayFail">A failure is logged and the start goes on; otherwise it ends the start.</param>
internal readonly record struct StartStep(string Name, Action Run, bool MayFail = false);
