namespace Dusmere.Game;

// A buff by which the battle keeps the hero's own resource has changed. His buff row tells it, his board redraws.

/// <summary>Carries the battle as it was after the change.</summary>
public abstract class FreshJobBar(BattleDataCenter battle) : BaseEvent
{
    public BattleDataCenter Battle { get; } = battle;
}

public sealed class BattleUI_FreshWarriorBar(BattleDataCenter battle) : FreshJobBar(battle);

public sealed class BattleUI_FreshSamuraiBar(BattleDataCenter battle) : FreshJobBar(battle);

public sealed class BattleUI_FreshPaladinBar(BattleDataCenter battle) : FreshJobBar(battle);

public sealed class BattleUI_FreshNecromancerBar(BattleDataCenter battle) : FreshJobBar(battle);

/// <summary>Carries the change itself: a picture of the battle doesn't know in which order the elements came.</summary>
public sealed class BattleUI_FreshAlchemistBar(int buffId, int dBuffLayer, int buffResultLayer) : BaseEvent
{
    public int BuffId { get; } = buffId;

    public int DBuffLayer { get; } = dBuffLayer;

    public int BuffResultLayer { get; } = buffResultLayer;
}
