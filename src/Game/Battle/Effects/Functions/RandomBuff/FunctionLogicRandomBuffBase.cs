namespace Dusmere.Game;

using System.Collections.Generic;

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
