namespace Dusmere.Game;

/// <summary>Parameters: card ids; how many of each; both joined by "-".</summary>
[BattleFunction("RemoveByIdList")]
public sealed class FunctionLogicRemoveByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value)
    {
        if (value.IntList(1).Count == value.IntList(2).Count)
        {
            Queue(new StrikeCommandRemoveByIdList(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2)));
        }
        else
        {
            Debug.LogErrorFormat("FunctionLogicRemoveByIdList para error {0}", value);
        }
    }
}
