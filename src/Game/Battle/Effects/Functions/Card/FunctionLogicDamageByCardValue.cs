namespace Dusmere.Game;

/// <summary>A hit by a number that the acting card keeps. Parameters: which, from 1; factor.</summary>
[BattleFunction("DamageByCardValue", "int;number")]
public sealed class FunctionLogicDamageByCardValue : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int index, float factor)
    {
        if (CardBelongTo is { } card)
        {
            QueueHit((int)(card.SavedValue[index] * factor));
        }
    }
}
