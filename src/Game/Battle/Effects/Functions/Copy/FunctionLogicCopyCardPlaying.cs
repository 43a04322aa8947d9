namespace Dusmere.Game;

/// <summary>New cards like the one being played. Parameters: a number without meaning; how many; a number without meaning.</summary>
[BattleFunction("CopyCardPlaying", "int;int;int")]
public sealed class FunctionLogicCopyCardPlaying : FunctionVKRBattleBase<ParameterText>, ICopiesCards
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicCopyCardPlaying para count error" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandCopyCardPlaying(isPlayer, isTargetSelf, value.Int(2)));
}
