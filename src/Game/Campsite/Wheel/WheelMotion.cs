namespace Dusmere.Game;

using System;

/// <summary>
/// The way of the wheel's pointer during one spin, in degrees clockwise: it speeds up, runs, brakes and creeps into the
/// middle of a sector. The way is worked out beforehand, so no frame rate can make it miss.
/// </summary>
public sealed class WheelMotion
{
    private const float PointerRotateSpeed = 780;
    private const float LowRotateSpeed = 50;
    private const float Push = 1200;
    private const float Brake = 900;
    private const float ShortestRun = 0.5f;
    private const float CreepTime = 0.45f;
    private const float PushTime = PointerRotateSpeed / Push;
    private const float BrakeTime = (PointerRotateSpeed - LowRotateSpeed) / Brake;

    private readonly float start;
    private readonly float runTime;

    public WheelMotion(float from, int sector)
    {
        start = from;
        runTime = ShortestRun;
        float missing = (((Middles[sector] - AngleAt(Duration)) % 360) + 360) % 360;
        runTime += missing / PointerRotateSpeed;
    }

    /// <summary>The middles of the sectors; they are not all equally wide.</summary>
    public static ReadOnlySpan<float> Middles => [0, 45, 88, 125, 160, 195, 232, 270, 315];

    public float Duration => PushTime + runTime + BrakeTime + CreepTime;

    public float AngleAt(float seconds)
    {
        float pushed = Math.Clamp(seconds, 0, PushTime);
        float ran = Math.Clamp(seconds - PushTime, 0, runTime);
        float braked = Math.Clamp(seconds - PushTime - runTime, 0, BrakeTime);
        float crept = Math.Clamp(seconds - PushTime - runTime - BrakeTime, 0, CreepTime);
        return start + (Push * pushed * pushed / 2)
            + (PointerRotateSpeed * (ran + braked)) - (Brake * braked * braked / 2) + (LowRotateSpeed * crept);
    }
}
