namespace Dusmere.Game;

/// <summary>How far the replay of one intention has come.</summary>
public enum EBattleAnimStep
{
    _0_WaitForIntention = 0,

    /// <summary>The acting figure moves, up to the moment when its blow lands.</summary>
    _1_PlayIntentionAction = 1,
    _2_PlayIntentionSelfEffect = 2,
    _3_PlayIntentionEnemyEffects = 3,

    /// <summary>The commands are raised: bars, buffs and cards follow.</summary>
    _4_PlayIntentionEnemyAction = 4,
}
