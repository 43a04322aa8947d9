namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// The chance of a battle. All rules draw here: during a preview the numbers come from a source that is thrown away, so
/// that looking at a card never changes what a play will draw.
/// </summary>
public sealed class BattleRandom(BattleDataCenter dataCenter)
{
    private readonly SeededRandom scratch = new();

    /// <summary>How often luck has decided something. The roll of a blow that simply lands isn't counted.</summary>
    public int Strokes { get; internal set; }

    /// <summary>A whole number from min up to, but without, max, from the run's seeded source.</summary>
    public int Range(int min, int max) => Range(min, max, isUseSeed: true);

    /// <summary>A fraction from 0 up to, but without, 1, from the run's seeded source.</summary>
    public float Fraction() => dataCenter.IsSimulating ? (float)scratch.NextDouble() : Stroke(RandManager.Instance.Range(0f, 1f, true));

    /// <summary>A fraction from 0 to 1 that no run seed decides.</summary>
    public float UnseededFraction() => dataCenter.IsSimulating ? (float)scratch.NextDouble() : Stroke(GlobalRandom.Current.Value);

    /// <summary>A whole number from min up to, but without, max.</summary>
    public int Range(int min, int max, bool isUseSeed) =>
        dataCenter.IsSimulating ? scratch.Next(min, max) : Stroke(RandManager.Instance.Range(min, max, isUseSeed));

    /// <summary>Any element, or none of an empty list. The run's setting decides whether its seed does.</summary>
    public T? Pick<T>(IReadOnlyList<T> list) => Pick(list, RandManager.IsBattleCardUseSeed);

    public T? Pick<T>(IReadOnlyList<T> list, bool isUseSeed) => list.Count == 0 ? default : list[Range(0, list.Count, isUseSeed)];

    /// <summary>Takes any element out of the list; none of an empty list.</summary>
    public T? Pop<T>(List<T> list) => Pop(list, RandManager.IsBattleCardUseSeed);

    public T? Pop<T>(List<T> list, bool isUseSeed)
    {
        if (list.Count == 0)
        {
            return default;
        }

        int place = Range(0, list.Count, isUseSeed);
        var item = list[place];
        list.RemoveAt(place);
        return item;
    }

    /// <summary>Takes up to so many elements out of the list, one after the other.</summary>
    public List<T> PopSome<T>(List<T> list, int count) => PopSome(list, count, RandManager.IsBattleCardUseSeed);

    public List<T> PopSome<T>(List<T> list, int count, bool isUseSeed)
    {
        var taken = new List<T>();
        while (taken.Count < count && list.Count > 0)
        {
            taken.Add(Pop(list, isUseSeed)!);
        }

        return taken;
    }

    /// <summary>Where the source of previews stands.</summary>
    internal ulong Scratch
    {
        get => scratch.State;
        set => scratch.State = value;
    }

    internal void StartPreview() => scratch.State = 0;

    private T Stroke<T>(T outcome)
    {
        Strokes++;
        return outcome;
    }
}
