namespace Dusmere.Game;

// The target draws.

/// <summary>Inherent cards come first. Parameter: how many.</summary>
[BattleFunction("DarwInherentCard")]
public sealed class FunctionLogicDarwInherentCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandDrawInherentCard(isPlayer, isTargetSelf, count));
}

/// <summary>Draws up to a number of hand cards; the card that acts doesn't count. Parameter: the number.</summary>
[BattleFunction("DrawCardToOrderNum")]
public sealed class FunctionLogicDrawCardToOrderNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number)
    {
        int held = isTargetSelf ? role.HandNum - 1 : role.oppositeRole.HandNum;
        Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, int.Max(0, number - held)));
    }
}

/// <summary>Draws until both hands together hold a number of cards; the card that acts doesn't count. Parameter: the number.</summary>
[BattleFunction("DrawAllHandCardToOrderNum")]
public sealed class FunctionLogicDrawAllHandCardToOrderNum : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number)
    {
        int missing = number + 1 - role.HandNum - role.oppositeRole.HandNum;
        Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, int.Max(0, missing)));
    }
}

/// <summary>Parameters: whose buff, 0 the acting role's; buff; cards for each layer.</summary>
[BattleFunction("DrawCardByBuffLayer")]
public sealed class FunctionLogicDrawCardByBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawCardByBuffLayer(isPlayer, isTargetSelf, RoleOfSide(value.Int(1)), value.Int(2), value.Float(3)));
}

/// <summary>One random card, and a buff by its element. Parameters: elements; buffs; layers, each joined by "-".</summary>
[BattleFunction("DrawElementCardAndAddBuff")]
public sealed class FunctionLogicDrawElementCardAndAddBuff : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawElementCardAndAddBuff(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2), value.IntList(3)));
}

/// <summary>Parameters: how many; element.</summary>
[BattleFunction("DrawRandomDeckToHandByElement")]
public sealed class FunctionLogicDrawRandomDeckToHandByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int element) =>
        Queue(new StrikeCommandDrawRandomDeckToHandByElement(isPlayer, isTargetSelf, count, element));
}

/// <summary>Parameters: how many; element.</summary>
[BattleFunction("DrawRandomGraveToHandByElement")]
public sealed class FunctionLogicDrawRandomGraveToHandByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int element) =>
        Queue(new StrikeCommandDrawRandomGraveToHandByElement(isPlayer, isTargetSelf, count, element));
}

/// <summary>Grave cards go anywhere into the deck. Parameter: how many.</summary>
[BattleFunction("ShuffleCardsFromGrave")]
public sealed class FunctionLogicShuffleCardsFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandShuffleCardsFromGrave(isPlayer, isTargetSelf, count));
}
