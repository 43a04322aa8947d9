namespace Dusmere.Game;

/// <summary>More of a buff that the acting role has. Parameters: buff; share of its layers.</summary>
[BattleFunction("AddbuffByPercent", "Buff;number")]
public sealed class FunctionLogicAddbuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float share)
    {
        if (role.getRolesBuff(buffId) is { } buff)
        {
            QueueBuff(buffId, (int)(share * buff.layer));
        }
    }
}
