namespace Dusmere.Game;

/// <summary>
/// A buff by a chance that evens itself out. Parameters: buff; the buff whose layers it gets; the buff whose layers make the
/// chance; chance for each of those.
/// </summary>
[BattleFunction("PseudoAddRandBuffByBuff", "Buff;Buff;Buff;number")]
public sealed class FunctionLogicPseudoAddRandBuffByBuff : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature =>
        new(Form) { Surplus = Surplus.Reported, CountError = "Function PseudoAddRandBuffByBuff 参数个数错误" };

    protected override void Execute(ParameterText value)
    {
        if (IsSimulating)
        {
            return;
        }

        int chanceBuff = value.Int(3);
        float rate = value.Float(4) * role.getBuffLayer(chanceBuff);
        var rates = role.AddBuffByBuffStandardRateDict;
        if (!rates.TryGetValue(chanceBuff, out var known) || known.standardRate != rate)
        {
            rates[chanceBuff] = known = new PseudoRate(rate);
        }

        bool isSuccess = CritUtils.JudgeSuccessOrNot(dataCenter.Random, known.currentRate);
        foreach (var each in rates.Values)
        {
            each.currentRate = CritUtils.GetNewRateByResult(isSuccess, each.currentRate, each.standardRate);
        }

        if (isSuccess)
        {
            QueueBuff(value.Int(1), role.getBuffLayer(value.Int(2)));
        }
    }
}
