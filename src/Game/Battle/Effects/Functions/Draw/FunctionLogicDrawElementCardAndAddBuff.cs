namespace Dusmere.Game;

/// <summary>One random card, and a buff by its element. Parameters: elements; buffs; layers, each joined by "-".</summary>
[BattleFunction("DrawElementCardAndAddBuff")]
public sealed class FunctionLogicDrawElementCardAndAddBuff : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawElementCardAndAddBuff(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2), value.IntList(3)));
}
