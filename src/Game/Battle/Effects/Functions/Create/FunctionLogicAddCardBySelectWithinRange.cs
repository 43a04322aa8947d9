namespace Dusmere.Game;

/// <summary>The player chooses among new cards. Parameters: how many; how many are offered; card ids, each a parameter.</summary>
[BattleFunction("AddCardBySelectWithinRange")]
public sealed class FunctionLogicAddCardBySelectWithinRange : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (value.Count < 3)
        {
            Debug.LogError("AddCardBySelectWithinRange: params count <= 2");
            return;
        }

        int[] cardIds = new int[value.Count - 2];
        for (int i = 0; i < cardIds.Length; i++)
        {
            cardIds[i] = value.Int(i + 3);
        }

        Queue(new StrikeCommandAddCardBySelectWithinRange(isPlayer, isTargetSelf, value.Int(1), value.Int(2), cardIds));
    }
}
