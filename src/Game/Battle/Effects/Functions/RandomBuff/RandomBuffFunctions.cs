namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A buff that may be drawn.</summary>
public readonly record struct BuffInfo(int BuffId, int Layer, int Weigh);

/// <summary>Draws buffs by weight. The three lists, each joined by "-", belong together place by place.</summary>
public abstract class FunctionLogicRandomBuffBase(int listsFrom) : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => listsFrom + 2;

    /// <summary>The candidates; none when the lists differ in length, which is logged.</summary>
    protected List<BuffInfo> Candidates(ParameterText value)
    {
        var buffs = value.IntList(listsFrom);
        var layers = value.IntList(listsFrom + 1);
        var weights = value.IntList(listsFrom + 2);
        var candidates = new List<BuffInfo>();
        if (buffs.Count != layers.Count || buffs.Count != weights.Count)
        {
            Debug.LogErrorFormat("Function GetRandomBuff 填写有误请仔细检查 {0}", value);
            return candidates;
        }

        for (int i = 0; i < buffs.Count; i++)
        {
            candidates.Add(new BuffInfo(buffs[i], layers[i], weights[i]));
        }

        return candidates;
    }

    /// <summary>Takes one of the candidates out; none when all weights are 0.</summary>
    protected BuffInfo? Draw(List<BuffInfo> candidates, bool isUseSeed)
    {
        int total = 0;
        candidates.ForEach(candidate => total += candidate.Weigh);
        if (total <= 0)
        {
            return null;
        }

        int drawn = dataCenter.Random.Range(0, total, isUseSeed);
        int place = candidates.FindIndex(candidate => (drawn -= candidate.Weigh) < 0);
        var found = candidates[place];
        candidates.RemoveAt(place);
        return found;
    }

    protected void Give(BuffInfo? drawn, int sign = 1)
    {
        if (drawn is { } buff)
        {
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buff.BuffId, sign * buff.Layer, role, intention));
        }
    }

    protected void GiveSeveral(List<BuffInfo> candidates, int number)
    {
        var drawn = new List<BuffInfo?>();
        while (drawn.Count < number && Draw(candidates, RandManager.IsBattleCardUseSeed) is { } buff)
        {
            drawn.Add(buff);
        }

        drawn.ForEach(buff => Give(buff));
    }
}

/// <summary>Parameters: buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuff")]
public sealed class FunctionLogicGetRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), RandManager.IsBattleCardUseSeed));
}

/// <summary>Comes out differently when the run is played again.</summary>
[BattleFunction("GetRealRandomBuff")]
public sealed class FunctionLogicGetRealRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), isUseSeed: false));
}

/// <summary>Takes the drawn buff's layers away.</summary>
[BattleFunction("CutRandomBuff")]
public sealed class FunctionLogicCutRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), RandManager.IsBattleCardUseSeed), sign: -1);
}

/// <summary>Parameters: how many; buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuffOrderNum")]
public sealed class FunctionLogicGetRandomBuffOrderNum() : FunctionLogicRandomBuffBase(2)
{
    protected override void Execute(ParameterText value) => GiveSeveral(Candidates(value), value.Int(1));
}

/// <summary>As "GetRandomBuffOrderNum", but only buffs that the target doesn't have yet.</summary>
[BattleFunction("GetRandomOnlyBuff")]
public sealed class FunctionLogicGetRandomOnlyBuff() : FunctionLogicRandomBuffBase(2)
{
    protected override void Execute(ParameterText value) =>
        GiveSeveral(Candidates(value).FindAll(candidate => AimRole.getRolesBuff(candidate.BuffId) is null), value.Int(1));
}
