namespace Dusmere.Game;

/// <summary>Layers absorb hits on the acting role, and are used up by it. Parameters: buff; damage for each layer.</summary>
[BattleFunction("ChangeDamageByBuffLayer", "Buff;number")]
public sealed class FunctionLogicChangeDamageByBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        if (role.getRolesBuff(buffId) is not { } buff || ratio == 0)
        {
            return;
        }

        int absorbed = (int)(ratio * buff.layer);
        int used = buff.layer;
        foreach (var hit in strikesFlowManager.GetTaregtDamageCommonds(isPlayer))
        {
            int damage = hit.getDamageValue();
            used = damage <= absorbed ? (int)(damage / ratio) : used;
            hit.setDamageValue(damage - absorbed);
            if (used > 0)
            {
                QueueBuff(buffId, -used);
            }
        }
    }
}
