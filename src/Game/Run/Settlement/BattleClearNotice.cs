namespace Dusmere.Game;

/// <summary>Gold, experience and meteors of a victory, which are the hero's already.</summary>
public sealed class BattleClearNotice(BattleClearInfoForUi data, bool isNeedMeteorAni) : Notice
{
    public BattleClearInfoForUi Data { get; } = data;

    public bool IsNeedMeteorAni { get; } = isNeedMeteorAni;
}
