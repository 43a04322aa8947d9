namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Lays the floor out anew; its curse is not given a second time.</summary>
[RandomEventEffectAttr("RESTARTDUNGEON", "")]
public sealed class RestartDungeon : RandomEventEffect
{
    protected override void Apply()
    {
        CardManager.Instance.NeedStopPopCurseCard = true;
        RunRoads.ReadFloor();
    }
}
