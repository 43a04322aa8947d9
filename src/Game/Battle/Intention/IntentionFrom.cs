namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public enum EIntentionFrom
{
    Null = 0,
    FromCard = 1,
    FromBuff = 2,
    FromSkill = 3,
}

/// <summary>Where an intention comes from: a card, a buff or a skill.</summary>
public sealed class IntentionFrom(EIntentionFrom source, int configId, ulong id, object? owner)
{
    public EIntentionFrom source { get; } = source;

    public int cardConfigId { get; } = source == EIntentionFrom.FromCard ? configId : -1;

    public int buffConfigId { get; } = source == EIntentionFrom.FromBuff ? configId : -1;

    /// <summary>The live card, buff or skill.</summary>
    public ulong id { get; } = id;

    public BattleData_Card? cardBelongTo { get; } = owner as BattleData_Card;

    public BattleData_Buff? buffBelongTo { get; } = owner as BattleData_Buff;

    public NewCard? cardBelongToConfig => cardBelongTo?.config;

    public Buff? buffBelongToConfig => buffBelongTo?.config;
}
