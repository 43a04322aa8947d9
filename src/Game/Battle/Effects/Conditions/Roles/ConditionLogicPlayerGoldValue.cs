namespace Dusmere.Game;

/// <summary>The player's gold in this battle, whoever asks.</summary>
[ConditionAttr("PlayerGoldValue")]
public sealed class ConditionLogicPlayerGoldValue : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.BattleDataPlayer.heroData.coin;
}
