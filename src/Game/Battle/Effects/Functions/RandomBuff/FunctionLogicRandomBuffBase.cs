/*
 * Turns a parameter text into weighted buff draws and queues what comes out. Accepts refuses lists
 * of unequal length, and Execute relies on that when it joins them by index. Subclasses adjust the
 * draw through its count, candidates, seed use and sign.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Draws buffs by weight. The last three parameters are lists that belong together place by place: buffs, layers, weights.
/// </summary>
public abstract class FunctionLogicRandomBuffBase(bool isCounted = false) : FunctionVKRBattleBase<ParameterText>
{
    private const string Error = "Function GetRandomBuff 填写有误请仔细检查";

    protected sealed override Signature Signature => new(Form) { CountError = Error };

    protected virtual bool IsUseSeed => RandManager.IsBattleCardUseSeed;

    /// <summary>-1 takes the layers away.</summary>
    protected virtual int Sign => 1;

    protected virtual bool IsCandidate(int buffId) => true;

    protected sealed override bool Accepts(ParameterText value, Action<string> report)
    {
        var (buffs, layers, weights) = Lists(value);
        if (buffs.Count != layers.Count || buffs.Count != weights.Count)
        {
            report(Error);
            return false;
        }

        return true;
    }

    protected sealed override void Execute(ParameterText value)
    {
        var (buffs, layers, weights) = Lists(value);
        // Filtering comes after the join, so a dropped buff takes its own layers and weight with
        // it.
        var candidates = buffs
            .Select((buff, i) => new BuffInfo(buff, layers[i], weights[i]))
            .Where(buff => IsCandidate(buff.BuffId)).ToList();
        for (int draws = isCounted ? value.Int(1) : 1; draws > 0; draws--)
        {
            // Rebuilt for each draw, so the weights match the candidates still left.
            var left = candidates.ConvertAll(buff => buff.Weigh);
            if (WeightedPick.Pop(candidates, left, popout: true, total => dataCenter.Random.Range(0, total, IsUseSeed)) is { } drawn)
            {
                QueueBuff(drawn.BuffId, Sign * drawn.Layer);
            }
        }
    }

    /// <summary>
    /// Counted from the end, so a leading draw count shifts nothing: of four parameters the lists
    /// are 2, 3 and 4, of three they are 1, 2 and 3.
    /// </summary>
    private static (IReadOnlyList<int> Buffs, IReadOnlyList<int> Layers, IReadOnlyList<int> Weights) Lists(ParameterText value) =>
        (value.IntList(value.Count - 2), value.IntList(value.Count - 1), value.IntList(value.Count));
}
