namespace Dusmere.Game;

/// <summary>Gives the target a buff by what one of its kin counts.</summary>
public abstract class FunctionLogicAddBuffByCount : FunctionVKRBattleBase<int, float>
{
    /// <summary>Parameters: buff; layers for each thing counted.</summary>
    protected sealed override void Execute(int buffId, float ratio) => QueueBuff(buffId, (int)(ratio * Count()));

    protected abstract int Count();
}
