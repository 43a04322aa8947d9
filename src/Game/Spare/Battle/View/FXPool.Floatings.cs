namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

// Numbers can be collected here, to be thrown later in one series; and effects can be had for other uses than on a figure or a card.
public sealed partial class FXPool
{
    private readonly List<FloatingStringInfo> selfFloatingStrings = [];
    private readonly List<FloatingStringInfo> otherFloatingStrings = [];

    public void AddStringToSelf(string toAdd, Color cc) => selfFloatingStrings.Add(new(toAdd, cc));

    public void AddStringToOther(string toAdd, Color cc) => otherFloatingStrings.Add(new(toAdd, cc));

    public FloatingStringInfo[] GetSelfAndClear() => TakeAll(selfFloatingStrings);

    public FloatingStringInfo[] GetOtherAndClear() => TakeAll(otherFloatingStrings);

    /// <summary>Hands over a new copy, which is the caller's from then on.</summary>
    public void GetEffectsByName(string p_name, Action<SceneObject> aCallBack)
    {
        if (Find(p_name)?.Make(p_name, Object) is { } copy)
        {
            aCallBack(copy);
        }
    }

    public void PlayEffectsByName(string effectName, Vector3 pos, Action? finishCallback) =>
        Play(effectName, Object, finishCallback)?.Position = pos;

    private static FloatingStringInfo[] TakeAll(List<FloatingStringInfo> list)
    {
        FloatingStringInfo[] all = [.. list];
        list.Clear();
        return all;
    }

    public readonly record struct FloatingStringInfo(string content, Color displayColor);
}
