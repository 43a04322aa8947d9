namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The board beside the hero on which his own resource is read. The battle keeps that resource as layers of buffs.</summary>
public abstract class JobFeatureBoard : BattleHudPart
{
    public abstract Job_Type Job { get; }
}
