namespace Dusmere.Game;

// Copies of cards that are in play.

/// <summary>Parameter: copies of the one chosen card.</summary>
[BattleFunction("CopyCard")]
public sealed class FunctionLogicCopyCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int copies) => Queue(new StrikeCommandCopyCard(isPlayer, isTargetSelf, copies, needSelectNum: 1));
}

/// <summary>Parameters: copies; element, 5 any.</summary>
[BattleFunction("CopyCardByElement")]
public sealed class FunctionLogicCopyCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int copies, int element) =>
        Queue(new StrikeCommandCopyCardByElement(isPlayer, isTargetSelf, copies, element, needSelectedNum: 1));
}

/// <summary>Parameter: how many can be chosen, and how often each is copied.</summary>
[BattleFunction("CopyCardFromGraveToHand")]
public sealed class FunctionLogicCopyCardFromGraveToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandCopyCardFromGraveToHand(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: copies; element, 5 any.</summary>
[BattleFunction("CopyDeckElementCard")]
public sealed class FunctionLogicCopyDeckElementCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int copies, int element) =>
        Queue(new StrikeCommandCopyDeckElementCard(isPlayer, isTargetSelf, copies, element, needSelectNum: 1));
}

/// <summary>New cards like the one being played. Parameters: a number without meaning; how many; a number without meaning.</summary>
[BattleFunction("CopyCardPlaying")]
public sealed class FunctionLogicCopyCardPlaying : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandCopyCardPlaying(isPlayer, isTargetSelf, value.Int(2)));
}

/// <summary>Parameters: from zone; how many; to zone (0 hand, 1 deck, 2 grave).</summary>
[BattleFunction("RandomCopyCardFromTo")]
public sealed class FunctionLogicRandomCopyCardFromTo : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomCopyCardFromTo(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
