namespace Dusmere.Game;

/// <summary>Changes hits on the acting role by whole multiples. Parameters: buff; share for each layer, cut to a whole number.</summary>
[BattleFunction("ChangeDamagePercentWithBuffLayer", "Buff;number")]
public sealed class FunctionLogicChangeDamagePercentWithBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        int added = (int)(role.getBuffLayer(buffId) * ratio);
        foreach (var hit in strikesFlowManager.GetTaregtDamageCommonds(isPlayer))
        {
            // A reduction never takes the last point of a hit of 1.
            int damage = hit.getDamageValue();
            if (added >= 0 || damage != 1)
            {
                hit.setDamageValue((added + 1) * damage);
            }
        }
    }
}
