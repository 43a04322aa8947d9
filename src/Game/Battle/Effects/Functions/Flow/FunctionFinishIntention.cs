namespace Dusmere.Game;

/// <summary>The end of every card; no table names it.</summary>
[BattleFunction("FinishIntention", "")]
public sealed class FunctionFinishIntention : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandIntentionFinish(intention.IntentionFrom, role));
}
