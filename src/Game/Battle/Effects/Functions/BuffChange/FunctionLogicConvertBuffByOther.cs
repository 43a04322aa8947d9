namespace Dusmere.Game;

/// <summary>Parameters: the buff that grows; the buffs that are used up for it, each a parameter.</summary>
[BattleFunction("ConvertBuffByOther")]
public sealed class FunctionLogicConvertBuffByOther : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (value.Count < 2)
        {
            Debug.LogErrorFormat("FunctionLogicConvertBuffByOther para count error {0}", value);
            return;
        }

        int[] used = new int[value.Count - 1];
        for (int i = 0; i < used.Length; i++)
        {
            used[i] = value.Int(i + 2);
        }

        Queue(new StrikeCommandConvertBuffByOther(isPlayer, isTargetSelf, isClear: true, value.Int(1), used));
    }
}
